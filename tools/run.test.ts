/*
 * Starts tools/run.mjs as a real child process and judges it from outside, by its exit status, its
 * output and the files it leaves. The tests that need a folder make a temporary one and remove it
 * when they finish. What would be slow or differ between machines is replaced: the Node version,
 * npm and the platform. The two asynchronous tests wait for a line of output before they send a
 * signal, so that it meets a process already at work.
 */
import { spawn, spawnSync } from 'node:child_process';
import { on, once } from 'node:events';
import { cpSync, existsSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, onTestFinished, test } from 'vitest';
import { inProject } from './project';

test.each(['18.20.4', '20.18.3'])('Node %s is told which version is needed, and runs nothing', version => {
  // The version must be replaced before run.mjs is loaded, hence the import() call: a static
  // import would be evaluated before this statement.
  const pretend = `Object.defineProperty(process.versions, 'node', { value: '${version}' })`;
  const script = `${pretend}; import(${JSON.stringify(pathToFileURL(inProject('tools/run.mjs')))})`;
  const { status, stderr, stdout } = spawnSync(process.execPath, ['-e', script], { encoding: 'utf8' });
  expect([status, stdout, stderr]).toEqual([
    1,
    '',
    `Vantreth needs Node 20.19 or later, and this is ${version}.\n`,
  ]);
});

test('a folder in which nothing can be built is named before anything is installed there', () => {
  // In a URL a # begins the fragment, so a path that was pasted into one would lose its end. The
  // message has to show the name whole.
  const root = mkdtempSync(join(tmpdir(), 'run-#'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  for (const file of ['package.json', 'package-lock.json', 'tools/run.mjs', 'tools/leash.mjs'])
    cpSync(inProject(file), join(root, file));
  const { status, stderr, stdout } = spawnSync(process.execPath, [join(root, 'tools/run.mjs'), 'start'], {
    encoding: 'utf8',
    env: { PATH: '' },
  });
  // The dot matches no line break, so the pattern accepts one line only.
  expect([status, stdout, stderr]).toEqual([1, '', expect.stringMatching(/^Vantreth needs .*run-#.*\n$/)]);
});

test('a start that was broken off leaves nothing, and its npm takes nothing from the next one as it clears up', async () => {
  const root = mkdtempSync(join(tmpdir(), 'run-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  for (const file of ['package.json', 'package-lock.json', 'tools/run.mjs', 'tools/leash.mjs'])
    cpSync(inProject(file), join(root, file));
  // This npm works in whatever folder it is started in. With WAY=whole it leaves node_modules/one
  // and exits; otherwise it lingers until the file "end" exists and then deletes node_modules, as
  // an interrupted npm does when it clears up.
  const npm = `#!/bin/sh
    mkdir -p node_modules/one
    echo begun
    [ "$WAY" = whole ] && exit
    while [ ! -e ${root}/end ]; do sleep 0.1; done
    rm -r node_modules`;
  writeFileSync(join(root, 'npm'), npm, { mode: 0o755 });
  // The folder comes first in PATH, so the script above is found before the real npm.
  const start = (way: string) =>
    spawn(process.execPath, [join(root, 'tools/run.mjs'), 'start'], {
      env: { ...process.env, PATH: root + delimiter + process.env.PATH, WAY: way },
      stdio: ['ignore', 'pipe', 'ignore'],
    });

  const first = start('broken off');
  for await (const [said] of on(first.stdout, 'data')) if (String(said).includes('begun')) break;
  // SIGKILL can't be caught, so run.mjs has no chance to tidy up after itself.
  first.kill('SIGKILL');
  // Not "close", which also waits until nobody holds the output pipe any more, and the lingering
  // npm may still do so.
  await once(first, 'exit');
  await once(start('whole'), 'exit');
  // Only now, with the second start over, may the first npm delete: if both shared a folder,
  // node_modules/one would vanish here.
  writeFileSync(join(root, 'end'), '');
  await once(first, 'close');
  expect([existsSync(join(root, 'node_modules/one')), readdirSync(join(root, 'build'))]).toEqual([true, []]);
});

test('on Windows, where Ctrl+C reaches every process and a signal from another one kills, a task ends by itself', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'run-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const windows = `
    import { ChildProcess } from 'node:child_process';
    Object.defineProperty(process, 'platform', { value: 'win32' });
    const { kill } = ChildProcess.prototype;
    ChildProcess.prototype.kill = function () { return kill.call(this, 'SIGKILL'); };`;
  writeFileSync(join(folder, 'windows.mjs'), windows);
  // The task needs 200 ms after the signal to say "closed". If it were killed in that time, the
  // word would be missing.
  const task = `
    process.on('SIGINT', () => setTimeout(() => process.exit(console.log('closed')), 200));
    setInterval(() => {}, 1000);
    console.log('begun');`;
  writeFileSync(join(folder, 'task.ts'), task);
  // Being detached, the child leads a process group of its own, so the signal below spares the
  // test runner.
  const started = spawn(
    process.execPath,
    [
      '--import',
      join(folder, 'windows.mjs'),
      inProject('tools/run.mjs'),
      relative(inProject('tools/tasks'), join(folder, 'task')),
    ],
    { detached: true, stdio: ['ignore', 'pipe', 'inherit'] },
  );
  const said: string[] = [];
  // Without "end" as a closing event the loop would wait for data for ever.
  for await (const [text] of on(started.stdout, 'data', { close: ['end'] })) {
    said.push(String(text).trim());
    // A negative number addresses the whole group, as Ctrl+C does in a console.
    if (said.length === 1) process.kill(-started.pid!, 'SIGINT');
  }
  expect(said).toEqual(['begun', 'closed']);
});
