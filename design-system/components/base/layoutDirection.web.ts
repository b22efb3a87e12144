/** react-native-web's I18nManager always says left to right; the page itself knows better. */
export function isLayoutRightToLeft(): boolean {
  return document.documentElement.dir === 'rtl';
}

export const swapsTextAlign = false;
