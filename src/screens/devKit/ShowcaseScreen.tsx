import {App} from '@brevant/design-system';

/** The design system's showcase as a page of the app. */
export default function ShowcaseScreen() {
  return <App embedded />;
}
