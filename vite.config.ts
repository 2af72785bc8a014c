import { defineConfig } from 'vite';

export default defineConfig({
  base: './',
  // Missing files get a 404 instead of the page.
  appType: 'mpa',
  publicDir: '.cache/art',
  // Listed here, because the page reloads in the middle of the game if the server discovers them later.
  optimizeDeps: { include: ['pixi.js', 'protobufjs'], noDiscovery: true },
  server: { host: '127.0.0.1' },
  // `scripts/release.ts` copies the art, with versions in the names.
  build: { outDir: 'dist', copyPublicDir: false, target: 'es2022', chunkSizeWarningLimit: 2000 },
});
