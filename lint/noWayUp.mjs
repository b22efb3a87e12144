/** `./../` would lead round the table of imports, which lets everything below `./` pass. */
export const noWayUp = {
  create(context) {
    const check = ({source}) => {
      if (/^\.\/(.*\/)?\.\.(\/|$)/.test(source?.value ?? '')) {
        context.report({node: source, message: 'Write @/…, so that the table of imports applies.'});
      }
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportAllDeclaration: check,
      ExportNamedDeclaration: check,
    };
  },
};
