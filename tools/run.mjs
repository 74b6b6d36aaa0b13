// Runs a task from tools/tasks, in plain Node: what is missing is installed first.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import './leash.mjs';

const root = join(import.meta.dirname, '..');
const [task, ...args] = process.argv.slice(2);

function installPackages() {
  const stamp = join(root, 'node_modules/.installed');
  const wanted = createHash('sha1')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages…');
  const { status } = spawnSync('npm install --include=dev --no-save --no-audit --no-fund', {
    cwd: root,
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(stamp, wanted);
}

installPackages();

const imports = ['--import', './tools/leash.mjs', '--import', 'tsx'];
const child = spawn(process.execPath, [...imports, `tools/tasks/${task}.ts`, ...args], {
  cwd: root,
  stdio: 'inherit',
  // Pictures are drawn on Node's pool of threads, which has four unless told otherwise.
  env: { UV_THREADPOOL_SIZE: String(Math.max(4, availableParallelism())), ...process.env },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
child.on('exit', code => process.exit(code ?? 1));
