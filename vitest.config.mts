import { existsSync, readFileSync, readdirSync } from 'node:fs';
import { defineConfig } from 'vitest/config';

// Screens run against React Native Web, as in the browser. Every package that src/ imports is bundled once by Vite and kept in node_modules/.vite.
const extensions = [
  '.web.tsx',
  '.web.ts',
  '.web.jsx',
  '.web.mjs',
  '.web.js',
  '.tsx',
  '.ts',
  '.jsx',
  '.mjs',
  '.js',
  '.json',
];
const vendor = new Set([
  'react',
  'react/jsx-runtime',
  'react/jsx-dev-runtime',
  'react-dom',
  'react-dom/client',
  'react-native-web',
  '@testing-library/react',
]);
for (const file of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
  // What only phones have stays out: its browser twin lies beside it.
  if (!/\.tsx?$/.test(file) || existsSync('src/' + file.replace(/(\.tsx?)$/, '.web$1'))) continue;
  for (const m of readFileSync('src/' + file, 'utf8').matchAll(/(?:from|import|import\()\s*["']([^"'.][^"']*)["']/g))
    if (m[1] !== 'react-native' && !m[1]!.startsWith('@/')) vendor.add(m[1]!);
}
const asset = new URL('./test/asset.js', import.meta.url).pathname;
const assets = {
  name: 'assets',
  resolveId: {
    order: 'pre' as const,
    handler: (id: string) => (/\.(png|jpe?g|gif|ttf)$/.test(id) ? asset : null),
  },
};

export default defineConfig({
  plugins: [assets],
  define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
  resolve: {
    extensions,
    mainFields: ['browser', 'module', 'main'],
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: /^@\//, replacement: new URL('./src/', import.meta.url).pathname },
    ],
  },
  test: {
    environment: 'happy-dom',
    isolate: false,
    // On a busy machine the first screen of an area alone may take 30 s; a healthy run takes none of this.
    testTimeout: 120_000,
    hookTimeout: 60_000,
    env: {
      NODE_ENV: 'development', // with 'test', React Native Web ends every animation at once and toasts vanish
      EXPO_PUBLIC_SERVER: 'http://localhost:3100',
    },
    setupFiles: ['./test/setup.ts'],
    include: ['test/**/*.test.{ts,tsx}'],
    deps: {
      optimizer: {
        client: {
          enabled: true,
          include: [...vendor],
          rolldownOptions: {
            shimMissingExports: true,
            plugins: [assets],
            resolve: { extensions, mainFields: ['browser', 'module', 'main'] },
            moduleTypes: { '.js': 'jsx', '.ts': 'ts', '.tsx': 'tsx' },
          },
        },
      },
    },
  },
});
