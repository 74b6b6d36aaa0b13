import { spawn, spawnSync } from 'node:child_process';
import { on, once } from 'node:events';
import { cpSync, existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, onTestFinished, test } from 'vitest';
import { inProject } from './project';

test.each(['18.20.4', '20.18.3'])('Node %s is told which version is needed, and runs nothing', version => {
  const pretend = `Object.defineProperty(process.versions, 'node', { value: '${version}' })`;
  const script = `${pretend}; import(${JSON.stringify(pathToFileURL(inProject('tools/run.mjs')))})`;
  const { status, stderr, stdout } = spawnSync(process.execPath, ['-e', script], { encoding: 'utf8' });
  expect([status, stdout, stderr]).toEqual([
    1,
    '',
    `Vantreth needs Node 20.19 or later, and this is ${version}.\n`,
  ]);
});

test('the npm of a start that was broken off takes nothing from the next one as it clears up', async () => {
  const root = mkdtempSync(join(tmpdir(), 'run-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  for (const file of ['package.json', 'package-lock.json', 'tools/run.mjs', 'tools/leash.mjs'])
    cpSync(inProject(file), join(root, file));
  const npm = `#!/bin/sh
    mkdir -p node_modules/one
    echo begun
    [ "$WAY" = whole ] && exit
    while [ ! -e ${root}/end ]; do sleep 0.1; done
    rm -r node_modules`;
  writeFileSync(join(root, 'npm'), npm, { mode: 0o755 });
  const start = (way: string) =>
    spawn(process.execPath, [join(root, 'tools/run.mjs'), 'start'], {
      env: { ...process.env, PATH: root + delimiter + process.env.PATH, WAY: way },
      stdio: ['ignore', 'pipe', 'ignore'],
    });

  const first = start('broken off');
  for await (const [text] of on(first.stdout, 'data')) if (String(text).includes('begun')) break;
  first.kill('SIGKILL');
  await once(start('whole'), 'exit');
  writeFileSync(join(root, 'end'), '');
  await once(first, 'close');
  expect(existsSync(join(root, 'node_modules/one'))).toBe(true);
});
