import { defineConfig } from 'vite';
import { gameAssets } from './scripts/assets.ts';

export default defineConfig({
  base: './',
  publicDir: false,
  plugins: [gameAssets()],
  // Known beforehand: found on the way, they would make the page load anew in the middle of the game.
  optimizeDeps: { include: ['pixi.js', 'protobufjs'], noDiscovery: true },
  server: { host: '127.0.0.1' },
  build: { outDir: 'dist', target: 'es2022', chunkSizeWarningLimit: 2000 },
});
