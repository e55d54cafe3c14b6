import { defineConfig } from 'vitest/config';

// The same tests for both bundles in `dist/phone/`, each with the sandbox in its own process.
export default defineConfig({
  resolve: { alias: [{ find: /^@\//, replacement: new URL('./src/', import.meta.url).pathname }] },
  test: {
    testTimeout: 120_000,
    include: ['e2e/phone/*.test.ts'],
    projects: ['android', 'ios'].map((name) => ({ extends: true, test: { name, env: { PHONE: name } } })),
  },
});
