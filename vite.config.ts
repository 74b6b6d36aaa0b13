import { defineConfig } from 'vite';

export default defineConfig({
  // A missing file must be a 404, not the page again.
  appType: 'mpa',
  base: './',
  publicDir: 'build/assets',
  resolve: { tsconfigPaths: true },
  build: {
    target: 'es2022',
    assetsDir: 'js',
    copyPublicDir: false,
    chunkSizeWarningLimit: 1500,
    rolldownOptions: { output: { hashCharacters: 'hex', keepNames: true } },
  },
});
