const valueOf = (attributes, names) =>
  attributes.find(one => names.includes(one.name?.name))?.value?.value;

export const ariaState = {
  create: context => ({
    JSXAttribute({name, parent}) {
      // These two reach a phone's screen reader, but not a browser's.
      if (name.name === 'accessibilityState' || name.name === 'accessibilityValue') {
        context.report({node: name, message: 'Write aria-checked, aria-selected, aria-valuetext…'});
      }
      const role = valueOf(parent.attributes, ['accessibilityRole', 'role']);
      if (name.name === 'aria-selected' && role === 'button') {
        context.report({
          node: name,
          message: 'A button in a browser is pressed: write {...chosen(…)}.',
        });
      }
    },
  }),
};
