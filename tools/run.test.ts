import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';
import { inProject } from './project';

test.each(['18.20.4', '20.18.3'])('Node %s is told which version is needed, and runs nothing', version => {
  const pretend = `Object.defineProperty(process.versions, 'node', { value: '${version}' })`;
  const script = `${pretend}; require(${JSON.stringify(inProject('tools/run.cjs'))})`;
  const { status, stderr, stdout } = spawnSync(process.execPath, ['-e', script], { encoding: 'utf8' });
  expect([status, stdout, stderr]).toEqual([
    1,
    '',
    `Vantreth needs Node 20.19 or later, and this is ${version}.\n`,
  ]);
});
