import type {Texts} from './textTable';

export const flightTravellerTexts: Texts = {
  flights_recent_searches: ['Recent searches', 'عمليات البحث الأخيرة'],
  flights_passengers: ['passengers', 'مسافرين'],
  flights_economy: ['Economy', 'الدرجة السياحية'],
  flights_business_first_class: ['Business', 'درجة الأعمال'],
  flights_same_origin_destination: [
    'Origin and destination cannot be the same. Please select different locations.',
    'لا يمكن أن تكون جهة المغادرة هي نفسها الوجهة. يرجى اختيار مكانين مختلفين.',
  ],

  flights_passenger: ['Passenger', 'مسافر'],
  flights_add_the_passenger: ['Add the passenger...', 'أضف المسافر...'],
  flights_12_years_and_older: ['12 years and older', '12 سنة فأكثر'],
  flights_2_11_years_old: ['2-11 years old', 'من 2 إلى 11 سنة'],
  flights_0_2_years_old_on_lap: ['Under 2 years, on lap', 'دون السنتين، بلا مقعد'],
  complete: ['Complete', 'مكتمل'],
  flights_not_completed: ['Not completed', 'غير مكتمل'],

  flights_is_required: ['is required', 'مطلوب'],
  flights_only_letters_allowed: ['Only letters are allowed', 'يُسمح بالحروف فقط'],
  flights_invalid_email_format: ['Invalid email format', 'صيغة البريد الإلكتروني غير صحيحة'],
  flights_invalid_phone_number: ['Invalid phone number', 'رقم الهاتف غير صحيح'],
  flights_only_letters_numbers_allowed: [
    'Only letters and numbers are allowed',
    'يُسمح بالحروف والأرقام فقط',
  ],
  flights_only_numbers_allowed: ['Only numbers are allowed', 'يُسمح بالأرقام فقط'],
  flights_invalid_date: ['Invalid date of birth', 'تاريخ الميلاد غير صحيح'],
  flights_dob_future: [
    'Date of birth cannot be in the future',
    'لا يمكن أن يكون تاريخ الميلاد في المستقبل',
  ],
  flights_age_adult_error: [
    'Age out of selected range. Adults must be 12 years or older.',
    'العمر خارج الفئة المختارة. يجب أن يكون البالغ في سن 12 فأكثر.',
  ],
  flights_age_child_error: [
    'Age out of selected range. Children must be between 2 and 11 years.',
    'العمر خارج الفئة المختارة. يجب أن يكون عمر الطفل بين 2 و11 سنة.',
  ],
  flights_age_infant_error: [
    'Age out of selected range. Infants must be under 2 years.',
    'العمر خارج الفئة المختارة. يجب أن يكون عمر الرضيع أقل من سنتين.',
  ],
  flights_passport_expiry_future: [
    'Passport expiry date must be in the future',
    'يجب أن يكون تاريخ انتهاء الجواز في المستقبل',
  ],
  flights_passport_validity_6_months: [
    'Passport must have at least 6 months validity',
    'يجب أن يكون الجواز صالحاً لستة أشهر على الأقل',
  ],

  flights_male: ['Male', 'ذكر'],
  flights_female: ['Female', 'أنثى'],
  flights_nationality: ['Nationality', 'الجنسية'],
  flights_no_countries_found: ['No countries found', 'لم يُعثر على أي دولة'],
  flights_uploaded: ['Uploaded', 'تم الرفع'],
  flights_given_names: ['Given names', 'الاسم'],
  flights_other_details: ['Other details', 'بيانات أخرى'],

  flights_contact_number: ['Contact number', 'رقم التواصل'],
  flights_enter_phone_number: ['Enter phone number', 'أدخل رقم الهاتف'],
  ADDRESS: ['Address', 'العنوان'],
};
