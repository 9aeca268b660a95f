// What the linter's own rules don't know.

/** Phones say nothing for them, and browsers little. */
const SILENT = ['alert', 'status', 'log', 'timer'];
const GROUPS = ['group', 'radiogroup'];

const rule = (create) => ({ create });

export default {
  meta: { name: 'ovra' },
  rules: {
    announced: rule((context) => ({
      JSXAttribute(node) {
        const { name, value } = node;
        if (name.name === 'aria-live' || (name.name === 'role' && SILENT.includes(value?.value)))
          context.report({ node, message: 'Phones say nothing then. Wrap it in Announced.' });
      },
    })),
    'named-groups': rule((context) => ({
      JSXOpeningElement(node) {
        const find = (wanted) => node.attributes.find(({ name }) => name?.name === wanted);
        if (GROUPS.includes(find('role')?.value?.value) && !find('aria-label'))
          context.report({ node, message: 'Say by an aria-label what is chosen here.' });
      },
    })),
    'direct-calls': rule((context) => ({
      ImportDeclaration(node) {
        if (node.source.value !== '@/app/request/client') return;
        if (/\/src\/(app|devtools|services|testing)\/|\/store\/|\.test\./.test(context.filename)) return;
        if (node.specifiers.some(({ imported }) => imported?.name === 'client'))
          context.report({ node, message: 'Only a store/ folder calls the HTTP client.' });
      },
    })),
  },
};
