export const partner = {
  program_form_title: 'أكّد بياناتك',
};
