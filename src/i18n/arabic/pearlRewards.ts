/** The pearls club's rewards, vouchers and history. */
export const pearlRewards = {
  back_to_reward: 'العودة إلى المكافأة',
  download_as_image: 'حفظ كصورة',
  partner_voucher: 'قسيمتك',
  pearls_history_balance: 'رصيدك',
  redeem_in_doubt: 'لا توجد إجابة بعد',
  redeem_in_doubt_message:
    'ربما تم خصم لآلئك بالفعل. راجع المكافآت المستبدلة بعد بضع دقائق قبل أن تحاول مرة أخرى.',
  reward_terms: 'الشروط والأحكام',
  voucher_qr_code: 'رمز الاستجابة السريعة للقسيمة',
};
