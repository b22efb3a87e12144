/** These two reach a phone's screen reader, but not a browser's. */
export const ariaState = {
  create: context => ({
    JSXAttribute({name}) {
      if (name.name === 'accessibilityState' || name.name === 'accessibilityValue') {
        context.report({node: name, message: 'Write aria-checked, aria-selected, aria-valuetext…'});
      }
    },
  }),
};
