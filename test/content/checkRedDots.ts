import type { Finding } from '@tools/check/findings';
import type { ContentIndex } from '@tools/content/contentIndex';
import type { RawRows } from '@/config/tables';
import type { NodeDescription } from '@/engine/description';
import type { RedDots } from '@/services/redball/declareRedDots';

type Row = RawRows['cfgRedBall'];

const shownIn = ({ props, child = [] }: NodeDescription): number[] => [
  ...(props?.redId ? [Number(props.redId)] : []),
  ...child.flatMap(shownIn),
];

/** Finds the dots that would stay dark or lit without anybody noticing. */
export function checkRedDots({ tables, descriptions }: ContentIndex, declared: RedDots[]): Finding[] {
  const rows = new Map(tables.cfgRedBall.map(({ row }) => [(row as Row).id, row as Row]));
  const raised = new Set(declared.flatMap(({ changes = [] }) => changes.map(({ kind }) => kind)));
  const parentsOf = (id: number) => [...rows.values()].filter(row => row.children?.includes(id));
  const isWoken = (row: Row): boolean =>
    row.events?.some(kind => raised.has(kind)) || parentsOf(row.id).some(isWoken);
  const checked = declared.flatMap(({ checks = {} }) => Object.keys(checks).map(Number));

  function faultOfCheck(id: number, index: number): string | undefined {
    if (checked.indexOf(id) < index) return 'has two checks';
    if (!rows.has(id)) return 'has no row';
    return isWoken(rows.get(id)!) ? undefined : 'has a check, but no event wakes it';
  }

  const about = (file: string, id: number, message: string | false | undefined) =>
    message ? [{ file, field: `red dot ${id}`, message }] : [];
  return [
    ...checked.flatMap((id, index) => about('redDots.ts', id, faultOfCheck(id, index))),
    ...[...rows.keys()].flatMap(id => about('cfgRedBall', id, parentsOf(id).length > 1 && 'has two parents')),
    ...descriptions.flatMap(({ file, view }) =>
      shownIn(view.root).flatMap(id => about(file, id, !rows.has(id) && 'has no row')),
    ),
  ];
}
