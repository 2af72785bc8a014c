import { defineConfig } from 'vite';
import { gameAssets } from './scripts/assets.ts';

export default defineConfig({
  base: './',
  publicDir: false,
  plugins: [gameAssets()],
  server: { host: '127.0.0.1' },
  build: { outDir: 'dist', target: 'es2022', chunkSizeWarningLimit: 2000 },
});
