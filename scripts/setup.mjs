// Runs on plain Node.js, before any package is installed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const stamp = join(root, 'node_modules/.installed');

const lockHash = () =>
  createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');

/** Installs the packages if they are missing or the lock file has changed. */
function install() {
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lockHash()) return;
  console.log('installing packages …');
  // Without the stamp, an interrupted installation is repeated next time.
  rmSync(stamp, { force: true });
  const { status } = spawnSync('npm', ['install', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed: see above, and try again with a connection.');
    process.exit(status ?? 1);
  }
  writeFileSync(stamp, lockHash());
}

const [major = 0] = process.versions.node.split('.').map(Number);
if (major < 20) {
  console.error(`Node.js 20 or newer is needed; this is ${process.versions.node}.`);
  process.exit(1);
}
install();

const [script, ...rest] = process.argv.slice(2);
if (script) {
  process.chdir(root);
  const { register } = await import('tsx/esm/api');
  register();
  process.argv = [process.argv[0], join(root, 'scripts', script), ...rest];
  await import(new URL(script, import.meta.url).href);
}
