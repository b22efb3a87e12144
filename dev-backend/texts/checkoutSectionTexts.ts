import type {Texts} from './textTable';

/** The sections that the checkouts share. */
export const checkoutSectionTexts: Texts = {
  Choose_Delivery_Time: ['Choose a delivery time', 'اختر وقت التوصيل'],
  Please_choose_any_date_and_time_to_preorder: [
    'Please choose a day and a time for your order.',
    'يرجى اختيار يوم ووقت لطلبك.',
  ],
  Express_delivery_as_been_applied: [
    'Express delivery has been applied',
    'تم تفعيل التوصيل السريع',
  ],
  Add_Comments_title: ['Add a note', 'أضف ملاحظة'],
  add_your_comment: ['Add your comment', 'اكتب ملاحظتك'],
  Submit_comments: ['Submit', 'إرسال'],
  please_enter_a_valid_email_id: [
    'Please enter a valid email address',
    'يرجى إدخال بريد إلكتروني صحيح',
  ],
  please_enter_all_the_mandatory_fields_for_gift_movaro: [
    'Please enter both names and a valid mobile number for the recipient.',
    'يرجى إدخال الاسمين ورقم هاتف صحيح للمستلم.',
  ],
  Others_Phone_Number_Validation_Message: [
    'Please enter a valid mobile number for the recipient.',
    'يرجى إدخال رقم هاتف صحيح للمستلم.',
  ],
  Shipment_Provider_title: ['Shipping company', 'شركة الشحن'],
  Aramex_title: ['Aramex', 'أرامكس'],
  DHL_title: ['DHL', 'دي إتش إل'],
  Shipping_cost_label: ['Shipping cost', 'تكلفة الشحن'],
  add_voucher: ['Add Voucher', 'أضف قسيمة'],
  Enter_Promo_Code: ['Enter promo code', 'أدخل رمز القسيمة'],
  Apply_Voucher: ['Apply', 'تطبيق'],
  choose_from_available: ['Choose From Available', 'اختر من القسائم المتاحة'],
  Promo_Code_remove: ['Remove', 'إزالة'],
  apply_Promo_Code_from_list: ['Apply', 'تطبيق'],
  please_enter_the_promotion_code: ['Please enter the code.', 'يرجى إدخال رمز القسيمة.'],
  USE_VOUCHER_CONFIRMATION: ['Do you want to use this voucher?', 'هل تريد استخدام هذه القسيمة؟'],
  USE_VOUCHER: ['Use Code', 'استخدم الرمز'],
  redeem: ['Redeem', 'استبدال'],
  Total_in_track: ['Total', 'الإجمالي'],
  label_default_tip: ['Use as default tip for next orders', 'اعتمدها إكرامية لطلباتي القادمة'],
  label_tip_amount: ['Enter Tip Amount', 'أدخل مبلغ الإكرامية'],
  label_price_range: ['Enter an amount in the range', 'أدخل مبلغاً ضمن النطاق'],
  Label_AvailableUntil: ['Open until', 'مفتوح حتى'],
  You: ['You', 'أنت'],
};
