import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';

// The journeys run in Chromium against the exported web build (`dist/`), which the sandbox serves itself.
export default defineConfig({
  resolve: { alias: [{ find: /^@\//, replacement: new URL('./src/', import.meta.url).pathname }] },
  test: {
    include: ['e2e/**/*.test.ts'],
    globalSetup: './e2e/server.ts',
    testTimeout: 120_000,
    hookTimeout: 60_000,
    // One world is shared by all journeys.
    fileParallelism: false,
    maxConcurrency: Math.min(availableParallelism(), 8),
  },
});
