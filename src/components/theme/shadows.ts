import {StyleSheet} from 'react-native';

/** The shadows to choose from, the flattest first. Only what a design names otherwise has its own. */
export const shadows = StyleSheet.create({
  /** A white card or a chosen segment on a pale ground. */
  card: {boxShadow: '0 2px 8px rgba(41, 48, 65, 0.08)'},
  /** A button, chip or pill over a map or a picture. */
  floating: {boxShadow: '0 4px 12px rgba(41, 48, 65, 0.14)'},
  /** What stands at the foot of a page, over the rows that scroll below it. */
  footer: {boxShadow: '0 -4px 16px rgba(41, 48, 65, 0.08)'},
});
