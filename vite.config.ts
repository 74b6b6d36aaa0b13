import { defineConfig } from 'vite';
import { featureCode } from './tools/vite/featureCode.ts';

export default defineConfig({
  // A missing file must be a 404, not the page again.
  appType: 'mpa',
  base: './',
  publicDir: 'build/assets',
  plugins: [featureCode()],
  resolve: { tsconfigPaths: true },
  build: {
    // The oldest browsers that can read it are named in index.html and README.md.
    target: 'es2022',
    assetsDir: 'js',
    copyPublicDir: false,
    chunkSizeWarningLimit: 1500,
    // `loader.loadCode` has fetched late code before its import, and the page's head names what the renderer needs.
    modulePreload: { resolveDependencies: (_, files, { hostType }) => (hostType === 'html' ? files : []) },
    rolldownOptions: { output: { hashCharacters: 'hex', keepNames: true } },
  },
});
