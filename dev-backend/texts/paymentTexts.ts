import type {Texts} from './textTable';

/** Means of payment, the card sheet and the payment page. */
export const paymentTexts: Texts = {
  PLACE_ORDER_PAY: ['Pay', 'ادفع'],
  PLACE_ORDER_PAY_WITH: ['Pay with', 'ادفع عبر'],
  Please_choose_any_payment_methord: ['Please choose a payment method', 'يرجى اختيار طريقة الدفع'],
  Movaro: ['Movaro', 'موفارو'],
  something_wrong_try_again: ['Something went wrong. Try again', 'حدث خطأ ما. حاول مرة أخرى'],
  Payment_mode_has_been_cancelled: ['The payment has been cancelled.', 'تم إلغاء عملية الدفع.'],
  // Its buttons are "Cancel" and "OK".
  online_payment_cancel_title: ['Leave without paying?', 'هل تريد المغادرة دون الدفع؟'],
  online_payment_cancel_conform_description: [
    'Your payment is not complete yet.',
    'لم تكتمل عملية الدفع بعد.',
  ],
  WALLET: ['Wallet', 'المحفظة'],
  Insufficient_Wallet_Balance_Please_try_any_other_payment_option: [
    'Your wallet does not hold enough. Please try another way of paying.',
    'رصيد محفظتك غير كافٍ. يرجى تجربة طريقة دفع أخرى.',
  ],
  Enter_card_details: ['Enter card details', 'أدخل بيانات البطاقة'],
  Enter_card_number: ['Enter card number', 'أدخل رقم البطاقة'],
  Expiry_Date_for_card_dibsy: ['Expiry Date', 'تاريخ الانتهاء'],
  Security_Code_CVV: ['CVV', 'رمز الأمان'],
  Save_Card_in_dibsy_for_future_purchases: [
    'Save the card for future purchases',
    'احفظ البطاقة لمشترياتك القادمة',
  ],
  Learn_more_about_card_security: ['Learn more about card security', 'اعرف المزيد عن أمان البطاقة'],
  Confirm_in_card_expiry_date_selection: ['Confirm', 'تأكيد'],
  title_for_card_details_entry_message: ['Card Details', 'بيانات البطاقة'],
  invalid_card_number: ['Invalid card number', 'رقم البطاقة غير صحيح'],
  Invalid_expiry_date: ['Invalid expiry date', 'تاريخ الانتهاء غير صحيح'],
  use_wallet: ['Use', 'استخدم'],
  use_wallet_from_wallet: ['from Wallet', 'من المحفظة'],
  add_new_card: ['Add new card', 'إضافة بطاقة جديدة'],
  new_debit_card: ['Debit card', 'بطاقة خصم مباشر'],
  Apple_pay_in_payment: ['Apple Pay', 'آبل باي'],
  google_pay_in_payment: ['Google Pay', 'جوجل باي'],
  please_fill_all_the_reaquired_fields_for_saving_the_address: [
    'Please fill in all the required fields',
    'يرجى تعبئة جميع الحقول المطلوبة',
  ],
  mobile_number_should_be: ['Mobile number should be', 'يجب أن يتكون رقم الهاتف من'],
  digits: ['digits', 'أرقام'],
};
