import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';

const cores = Math.min(availableParallelism(), 8);
const everyRoute = 'e2e/routes.test.ts';

// The journeys run in Chromium against the exported web build (`dist/`), each file with a sandbox of its own.
export default defineConfig({
  resolve: { alias: [{ find: /^@\//, replacement: new URL('./src/', import.meta.url).pathname }] },
  test: {
    testTimeout: 120_000,
    hookTimeout: 60_000,
    maxWorkers: Math.ceil(cores / 3),
    maxConcurrency: cores,
    projects: [
      { extends: true, test: { name: 'journeys', include: ['e2e/*.test.ts'], exclude: [everyRoute] } },
      // Afterwards, since it takes all cores.
      { extends: true, test: { name: 'routes', include: [everyRoute], sequence: { groupOrder: 1 } } },
    ],
  },
});
