// Rules for the imports within `src`.
import { posix, relative, sep } from 'node:path';

const KIT = 'src/modules/common';

/** `src/modules/links` for a feature, `src/core` for a layer. */
const areaOf = (path) => /^src\/(modules\/)?[^/]+/.exec(path)?.[0];

function complaintAbout(source, file) {
  const isRelative = source.startsWith('.');
  const target = isRelative ? posix.join(file, '..', source) : source.replace(/^@\//, 'src/');
  const [from, to] = [areaOf(file), areaOf(target)];
  if (!to) return undefined;
  if (source.endsWith('.web') && !/\.(web|test)\.tsx?$/.test(file)) return 'Only ".web" files import browser code.';
  if (from === to && !isRelative) return 'Within a feature or layer, import by a relative path.';
  if (from !== to && isRelative) return 'Across features and layers, import by "@/…".';
  if (from !== KIT && to === KIT && target !== KIT) return 'Import from "@/modules/common", and add what it lacks.';
  if (from === KIT && /^(\/index)?\/?$/.test(target.replace(KIT, ''))) return "The kit doesn't use its own index.";
}

/** One spelling for every import. */
const paths = {
  create(context) {
    const file = relative(context.cwd, context.filename).replaceAll(sep, '/');
    const check = ({ source }) => {
      const message = typeof source?.value === 'string' && complaintAbout(source.value, file);
      if (message) context.report({ node: source, message });
    };
    return { ImportDeclaration: check, ImportExpression: check, ExportNamedDeclaration: check };
  },
};

const PLATFORM_EXPORTS = { 'react-native': 'Platform', '@/platform/device': 'platform' };

/** A rule of its own: as an override of `no-restricted-imports` it would replace that rule's other entries. */
const noPlatform = {
  create: (context) => ({
    ImportSpecifier(node) {
      if (PLATFORM_EXPORTS[node.parent.source.value] !== node.imported.name) return;
      context.report({
        node,
        message: "Features don't check the platform: put the difference in the kit or src/platform.",
      });
    },
  }),
};

export default { meta: { name: 'imports' }, rules: { paths, 'no-platform': noPlatform } };
