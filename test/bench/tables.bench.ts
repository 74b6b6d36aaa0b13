import { unzipSync, zipSync } from 'fflate';
import { CfgArchive } from '@/config/CfgArchive';
import { Containers } from '@/config/Containers';
import { tableNames } from '@/config/tables';
import type { BenchCase } from './bench';

const TOTAL_BYTES = 9_000_000;

/** Rows as a grown game has them: most under long, scattered ids, each third table under composite keys. */
function tableText(place: number): string {
  const rows: string[] = [];
  for (let bytes = 0; bytes < TOTAL_BYTES / tableNames.length; bytes += rows[rows.length - 1].length + 1) {
    const number = rows.length;
    const scatter = (number * 7919 + place * 104729) % 99991;
    rows.push(
      JSON.stringify({
        id: place % 3 ? 140000000 + scatter : `${place}-${number}`,
        code: number,
        name: `青锋剑${scatter % 97}`,
        qual: 1 + (scatter % 6),
        hpmax: scatter * 5,
        att: scatter,
        cost: [{ t: 3, id: 120000000 + (scatter % 40), n: number }],
        des: '斩妖途中所得的装备。',
      }),
    );
  }
  return `[${rows.join(',')}]`;
}

export default [
  {
    name: '260 tables, 9 MB',
    goal: 1.5,
    prepare() {
      const files = tableNames.map(name => `${name}.json`);
      const bytes = zipSync(
        Object.fromEntries(files.map((file, place) => [file, Buffer.from(tableText(place))])),
      );
      return {
        ours() {
          const tables = new CfgArchive(bytes).read(files) as object[][];
          return new Containers().fill(name => tables[files.indexOf(`${name}.json`)]);
        },
        reference() {
          const decoder = new TextDecoder();
          return Object.values(unzipSync(bytes)).map(entry => JSON.parse(decoder.decode(entry)));
        },
      };
    },
  },
] satisfies BenchCase[];
