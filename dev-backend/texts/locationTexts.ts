import type {Texts} from './textTable';

/** The delivery point and saved addresses. */
export const locationTexts: Texts = {
  out_dlvr_ttle: ['Out of Delivery Area', 'خارج منطقة التوصيل'],
  out_dlvr_dscrptn: [
    'We apologize for the inconvenience. Unfortunately, the selected location is currently outside our delivery coverage area for this country.',
    'نعتذر عن الإزعاج. الموقع الذي اخترته خارج نطاق التوصيل في هذا البلد حالياً.',
  ],
  current_location: ['Current Location', 'الموقع الحالي'],
  show_all_my_address: ['Show all my addresses', 'عرض كل عناويني'],
  choose_edit_your_addresss: ['Choose or edit your addresses', 'اختر عناوينك أو عدّلها'],
  My_Places_in_addresslist: ['My addresses', 'عناويني'],
  editAddresses: ['Edit Addresses', 'تعديل العناوين'],
  Add_New_in_Addresslist: ['Add new address', 'إضافة عنوان جديد'],
  Clear_Cart: ['Clear the basket?', 'إفراغ السلة؟'],
  // Asked for another vendor's product, and for another address of a basket with a treasure.
  This_item_from_new_vendor_therefore_you_need_to_clear_the_cart_first: [
    'This does not go together with what is in your basket. Clear the basket to go on.',
    'لا يمكن الجمع بين هذا وما في سلتك. أفرغ السلة للمتابعة.',
  ],

  edit_address: ['Edit address', 'تعديل العنوان'],
  choose_address_type: ['Choose address type', 'اختر نوع العنوان'],
  address_type_desc: [
    'It will help us deliver faster and more accurately',
    'يساعدنا ذلك على التوصيل بسرعة ودقة أكبر',
  ],
  addressListHome: ['Home', 'المنزل'],
  addressListHomeDesc: ['Multi-unit residential building', 'مبنى سكني متعدد الوحدات'],
  addressListOffice: ['Office', 'المكتب'],
  addressListOfficeDesc: ['Workplace with entry restrictions', 'مكان عمل دخوله مقيّد'],
  Outdoor_address: ['Outdoor', 'مكان مفتوح'],
  Outdoor_addressDesc: ['Parks, open areas, etc.', 'حدائق وأماكن مفتوحة وغيرها'],

  Confirm_the_Address: ['Is this the right address?', 'هل هذا هو العنوان الصحيح؟'],
  Confirm_address: ['Yes, deliver here', 'نعم، التوصيل إلى هنا'],
  Change_Location: ['Change the address', 'تغيير العنوان'],
};
