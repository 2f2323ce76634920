const SPELLINGS = { accessibilityRole: 'role', accessibilityLabel: 'aria-label' };

/** Null clears a library's own value, and "adjustable" has no `role` that iOS knows. */
const needsOldSpelling = (value) => value?.type === 'Literal' && [null, 'adjustable'].includes(value.value);

/** One spelling for roles and accessible names. */
const names = {
  create(context) {
    const check = (node, name, value) => {
      if (!Object.hasOwn(SPELLINGS, name) || needsOldSpelling(value)) return;
      context.report({ node, message: `Write \`${SPELLINGS[name]}\`.` });
    };
    return {
      JSXAttribute: (node) => check(node, node.name.name, node.value?.expression ?? node.value),
      Property: (node) => check(node, node.key.name, node.value),
      TSPropertySignature: (node) => check(node, node.key.name),
    };
  },
};

export default { meta: { name: 'accessibility' }, rules: { names } };
