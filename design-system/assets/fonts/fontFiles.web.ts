/** The same faces in a third of the size; phones cannot read this form. */
export const fontFiles = {
  'AeonikArabic-Regular': require('./Rubik-Regular.woff2') as number,
  'AeonikArabic-Medium': require('./Rubik-Medium.woff2') as number,
  'AeonikArabic-Bold': require('./Rubik-Bold.woff2') as number,
  'AeonikArabic-Black': require('./Rubik-Black.woff2') as number,
};
