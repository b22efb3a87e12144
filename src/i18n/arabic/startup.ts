export const startup = {
  // Asked before the server's texts have come.
  onboarding_language_title: 'ما اللغة التي تفضلها؟',
  onboarding_language_description: 'أخبرنا بما يناسبك وسنعدّ التطبيق لك.',
  onboarding_location_title: 'أخبرنا أين أنت',
  onboarding_location_description: 'فعّل الموقع أو أدخل عنوانك لترى ما يوجد بالقرب منك.',
  onboarding_share_location: 'مشاركة الموقع',
  onboarding_enter_address_manually: 'إدخال العنوان يدويًا',
};
