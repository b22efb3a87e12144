/** The pearls club's rewards, vouchers and history. */
export const pearlRewards = {
  back_to_reward: 'العودة إلى المكافأة',
  download_as_image: 'حفظ كصورة',
  partner_voucher: 'قسيمتك',
  pearls_history_balance: 'رصيدك',
  pearls_history_title: 'سجل اللآلئ',
  reward_terms: 'الشروط والأحكام',
  voucher_qr_code: 'رمز الاستجابة السريعة للقسيمة',
};
