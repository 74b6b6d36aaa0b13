/*
 * Fills the game's tables from their source rows and reports the references in those rows that
 * lead nowhere. The tables are filled before the first check, since a row may point into another
 * table. Each row then goes through the columns of its class and through its getters; both send
 * references to one visitor, which has `fault` word the message and `report` record it.
 */
import { CfgDefine } from '@/config/CfgDefine';
import type { CfgTable } from '@/config/CfgTable';
import { Containers } from '@/config/Containers';
import type { Reference, Visit } from '@/config/column';
import { MaterialType } from '@/core/const/items';
import type { Finding, Known } from './findings';

export type SourceTables = Record<string, readonly { file: string; row: object }[]>;

const FILE_PATH = /^(atlas|texture|dragonbone|sound)\/.+\.\w+$/;

/** Follows all that the rows name. What several rows of one source miss is reported for the first of them. */
export function checkTables(sources: SourceTables, known: Known): Finding[] {
  const cfg = new Containers().fill(name => sources[name]?.map(({ row }) => row) ?? []);
  // Getters are asked for their paths, and some consult the player.
  Object.assign(cfg.live, { vip: () => 0, level: () => 1, weekday: () => 0, isFunOpened: () => true });
  const tables = new Map(cfg.tables.map(table => [table.name, table]));
  const findings = new Map<string, Finding>();

  function fault(reference: Reference): string | undefined {
    switch (reference.to) {
      case 'file':
        return known.has(reference.path) ? undefined : `there is no file ${reference.path}`;
      case 'text':
        return known.text(reference.key) ? undefined : `there is no text ${reference.key}`;
      case 'item': {
        const { kind, id } = reference;
        // An award's id is a key of cfgReward, so it is looked up as a row: a missing award 7
        // gives "cfgReward has no row 7".
        if (kind === MaterialType.Award) return fault({ to: 'row', table: 'cfgReward', key: id });
        return cfg.materialContainer.getItemOfAnyKind(kind, id)
          ? undefined
          : `there is no item ${id} of kind ${kind}`;
      }
      case 'row': {
        const { table, key } = reference;
        return tables.get(table)?.has(key) ? undefined : `${table} has no row ${key}`;
      }
    }
  }

  function checkRows(table: CfgTable): void {
    const firstSources = new Map<string, string>();
    for (const { file, row: raw } of sources[table.name] ?? []) {
      const row = new table.rowClass(raw as never, cfg);
      const key = String(row.key);
      const report = (column: string, message: string | undefined) => {
        // The column is left out of the key: one missing file named in two columns gives one
        // finding, under the column visited first.
        if (!message || findings.has(file + message)) return;
        findings.set(file + message, { file, field: `${table.name}[${key}].${column}`, message });
      };

      // The map keeps the file that came first, so a third row with the same key is also told of
      // that one.
      const earlier = firstSources.get(key);
      if (earlier) report('key', `${table.name} already has a row ${key}, in ${earlier}`);
      else firstSources.set(key, file);

      const visit: Visit = (column, reference) => report(column, fault(reference));
      table.rowClass.columns.follow(raw, '', visit);
      followGetters(row, visit);
    }
  }

  for (const table of tables.values()) checkRows(table);
  return [...findings.values()];
}

/** The paths that a row class builds from its columns need no second declaration: its getters are asked. */
function followGetters(row: CfgDefine, visit: Visit): void {
  // Climbs from the row's own class to just below CfgDefine, so getters inherited from classes in
  // between are asked too.
  for (
    let owner = Object.getPrototypeOf(row);
    owner !== CfgDefine.prototype;
    owner = Object.getPrototypeOf(owner)
  ) {
    for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(owner))) {
      if (!get) continue;
      // A getter may give one path or a list; `flat` makes both a list. "sound/a.mp3" is checked,
      // "sound/a" is passed over for want of an ending.
      for (const path of [Reflect.get(row, name)].flat()) {
        if (typeof path === 'string' && FILE_PATH.test(path)) visit(name, { to: 'file', path });
      }
    }
  }
}
