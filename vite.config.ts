import { defineConfig } from 'vitest/config';
import { pictures } from './tools/pictures.ts';
import { gameService } from './tools/service/service.ts';

export default defineConfig({
  base: './',
  plugins: [pictures(), gameService()],
  build: {
    target: 'es2022',
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      output: {
        // Components are found by the names of their classes.
        keepNames: true,
        // Everything needs these, and each file names all that it needs.
        codeSplitting: {
          groups: [{ name: 'engine', test: /engine\/(audio|bindings|clock|events|loop|motion|screen|storage)\.ts/ }],
        },
      },
    },
  },
  test: {
    silent: 'passed-only',
    projects: [
      {
        extends: true,
        test: {
          name: 'headless',
          include: ['test/**/*.test.ts'],
          exclude: ['test/browser/**'],
          testTimeout: 30_000,
          hookTimeout: 30_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['test/browser/**/*.ts'],
          globalSetup: 'tools/served.ts',
          testTimeout: 30_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
});
