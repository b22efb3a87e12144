export const challenge = {
  challenge_title: 'التحدي',
  challenge_learn_more: 'اعرف المزيد',
  challenge_box: 'الصندوق',
  challenge_you_won: 'ربحت',
  challenge_choose_address: 'اختر عنواناً',
  challenge_gift_waits: 'هديتك بحاجة إلى عنوان',
  challenge_information: 'معلومات',
  challenge_share_link: 'مشاركة الرابط',
  challenge_invite_title: 'ادعُ صديقاً وتخطَّ صندوقاً.',
  challenge_invite_rule:
    'تتخطّى الصندوق التالي عند توصيل أول طلب لعميل جديد بقيمة QAR\u00a050 أو أكثر.',
  draw_page_title: 'اطلب واربح',
  draw_order_now: 'اطلب الآن',
  draw_view_all: 'عرض كل السحوبات',
  draw_history: 'سجل السحوبات',
  draw_none: 'لا يوجد سحب حالياً.',
  draw_sign_in: 'سجّل الدخول لترى السحوبات',
  challenge_claim_unclear:
    'ربما فُتحت هديتك. إن كان كذلك فستجدها بين قسائمك أو في محفظتك أو في برو.',
  challenge_none_text: 'اطلب طعامًا أو بقالة، وستظهر تحدياتك هنا.',
  draw_none_text: 'سيظهر السحب التالي هنا فور بدئه.',
};
