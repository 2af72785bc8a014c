import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { root } from '../scripts/run.ts';

/** Modules that tests import in the page. The bundle keeps their paths. */
const imported = [
  'e2e/inPage.ts',
  'src/battle/index.ts',
  'src/core/index.ts',
  'src/engine/index.ts',
  'src/engine/platform/fakeShell.ts',
  'src/net/index.ts',
  'src/state/index.ts',
  'src/ui/index.ts',
];

/** Bundles the pages once for all e2e tests. Without a bundle, each visit loads about a thousand modules. */
export default async function bundle(): Promise<() => void> {
  const folder = mkdtempSync(join(tmpdir(), 'pages-'));
  const pages = ['index.html', 'gallery.html'];
  await build({
    root,
    base: '/',
    logLevel: 'error',
    build: {
      outDir: folder,
      copyPublicDir: true,
      minify: false,
      rolldownOptions: {
        input: Object.fromEntries([...pages, ...imported].map((file) => [file, join(root, file)])),
        preserveEntrySignatures: 'strict',
        output: { entryFileNames: ({ name }) => (imported.includes(name) ? name : 'assets/[name].js') },
      },
    },
  });
  cpSync(join(root, 'res'), join(folder, 'res'), { recursive: true });
  process.env.BUILT_PAGES = folder;
  return () => rmSync(folder, { recursive: true });
}
