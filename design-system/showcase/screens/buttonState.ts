/**
 * Holds the state and size options for button samples, and maps a chosen state to the props of a
 * button.
 */
export const BUTTON_STATES = [
  {label: 'Default', value: 'default'},
  {label: 'Disabled', value: 'disabled'},
  {label: 'Loading', value: 'loading'},
] as const;

export type ButtonState = (typeof BUTTON_STATES)[number]['value'];

/**
 * At most one flag is true: 'loading' gives `{disabled: false, loading: true}`, and 'default'
 * gives false for both.
 */
export function stateProps(state: ButtonState) {
  return {disabled: state === 'disabled', loading: state === 'loading'};
}

export const BUTTON_SIZES = [
  {label: 'Large', value: 'lg'},
  {label: 'Medium', value: 'md'},
  {label: 'Small', value: 'sm'},
] as const;
