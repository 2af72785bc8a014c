// Prepares Node.js for the commands in package.json: installs the packages, and lets it run TypeScript.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

// All scripts use `import.meta.dirname`, which older versions don't have.
if (!import.meta.dirname) {
  console.error(`Node.js 20.11 or newer is needed; this is ${process.versions.node}.`);
  process.exit(1);
}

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
  const { status } = spawnSync('npm', ['install', '--loglevel=error'], {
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

install();
await import('tsx');
