// Every npm script starts here, in plain Node: install what is missing, then run the task from tools/tasks.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
// Whole, as an older Node would end in a stack trace over a name that it lacks, before it is told what is needed.
import os from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import './leash.mjs';

const root = fileURLToPath(new URL('..', import.meta.url));
const build = join(root, 'build');
const [task, ...args] = process.argv.slice(2);
/** Begins the name of a folder in which packages are being installed; the process follows that does so. */
const DRAFT = 'packages-';

function requireNode() {
  const { engines } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  const [major, minor] = engines.node.match(/\d+/g).map(Number);
  const [ownMajor, ownMinor] = process.versions.node.split('.').map(Number);
  if (ownMajor > major || (ownMajor === major && ownMinor >= minor)) return;
  console.error(`Vantreth needs Node ${major}.${minor} or later, and this is ${process.versions.node}.`);
  process.exit(1);
}

/** The bundler takes such a character for a part of an address or of a pattern. */
function requirePlainPath() {
  if (!/[#?*]/.test(root)) return;
  console.error(`Vantreth needs a folder without #, ? or * in its path, and this is ${root}`);
  process.exit(1);
}

function installPackages() {
  const packages = join(root, 'node_modules');
  const lock = readFileSync(join(root, 'package-lock.json'));
  const wanted = createHash('sha1').update(lock).digest('hex');
  const stamp = join(packages, '.installed');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages…');
  if (existsSync(packages)) install(root);
  else installBeside(packages);
  writeFileSync(stamp, wanted);
}

/** After Ctrl+C npm takes its time to clear away what it has begun, and would take that of the next start with it. */
function installBeside(packages) {
  mkdirSync(build, { recursive: true });
  const draft = mkdtempSync(join(build, `${DRAFT}${process.pid}-`));
  for (const file of ['package.json', 'package-lock.json']) copyFileSync(join(root, file), join(draft, file));
  install(draft);
  // Another start may have been faster.
  if (!existsSync(packages)) renameSync(join(draft, 'node_modules'), packages);
  rmSync(draft, { recursive: true });
}

/** What an install that was broken off has left is as large as all packages. */
function clearDrafts() {
  const drafts = existsSync(build) ? readdirSync(build).filter(name => name.startsWith(DRAFT)) : [];
  for (const name of drafts) {
    if (isRunning(Number.parseInt(name.slice(DRAFT.length), 10))) continue;
    try {
      rmSync(join(build, name), { recursive: true, force: true });
    } catch {
      // Its npm is still at work there; the next start clears away the rest.
    }
  }
}

function isRunning(pid) {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}

function install(folder) {
  const { status } = spawnSync('npm install --prefix . --include=dev --no-save --no-audit --no-fund', {
    cwd: folder,
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) process.exit(status ?? 1);
}

requireNode();
requirePlainPath();
clearDrafts();
installPackages();

const imports = ['--import', './tools/leash.mjs', '--import', 'tsx'];
const child = spawn(process.execPath, [...imports, `tools/tasks/${task}.ts`, ...args], {
  cwd: root,
  stdio: 'inherit',
  // Pictures are drawn on Node's pool of threads, which has four unless told otherwise.
  env: { UV_THREADPOOL_SIZE: String(Math.max(4, os.availableParallelism())), ...process.env },
});
// On Windows the console tells every process itself, and a signal passed on would end the world before it has closed.
const passOn = process.platform === 'win32' ? () => {} : signal => child.kill(signal);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, passOn);
child.on('exit', code => process.exit(code ?? 1));
