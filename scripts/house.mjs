// The linter's rule for the direction of imports. A pattern can't do it: whether `../home/x` leaves its area depends on
// where it is written.
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const src = fileURLToPath(new URL('../src', import.meta.url));
const ground = ['shell', 'platform', 'widgets', 'asset'];

/** The folder of `src` that a file lies in; those of the merchant count one by one. */
function roomOf(file) {
  const [first, second] = path.relative(src, file).split(path.sep);
  if (first === '..') return undefined;
  return first === 'merchant' ? `${first}/${second}` : first;
}

function complaint(file, source) {
  const here = roomOf(file);
  const aliased = source.startsWith('@/');
  if (here && source.includes('../sandbox/')) return 'Nothing of the sandbox belongs in the app.';
  if (!here || here === 'root' || !(aliased || source.startsWith('.'))) return undefined;
  const there = roomOf(aliased ? path.join(src, source.slice(2)) : path.resolve(path.dirname(file), source));
  if (there === 'widgets' && (here === 'shell' || here === 'platform')) return `src/${here} is below src/widgets.`;
  if (!there || ground.includes(there)) return undefined;
  if (there !== here) return `Only src/root may import from src/${there}: move what is shared to @/widgets.`;
  return aliased ? 'An area names its own files relatively.' : undefined;
}

const importsPointDown = {
  create(context) {
    function check({ source }) {
      const message = typeof source?.value === 'string' && complaint(context.filename, source.value);
      if (message) context.report({ node: source, message });
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      TSImportType: check,
      ExportAllDeclaration: check,
      ExportNamedDeclaration: check,
    };
  },
};

export default { meta: { name: 'house' }, rules: { 'imports-point-down': importsPointDown } };
