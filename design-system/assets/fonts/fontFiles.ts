/** The font file of each family that the type scale names, for the app to register before it draws. */
export const fontFiles = {
  'AeonikArabic-Regular': require('./Rubik-Regular.ttf') as number,
  'AeonikArabic-Medium': require('./Rubik-Medium.ttf') as number,
  'AeonikArabic-Bold': require('./Rubik-Bold.ttf') as number,
  'AeonikArabic-Black': require('./Rubik-Black.ttf') as number,
};
