/**
 * Lists the countries that a phone number can belong to, and searches them. A record carries what
 * the sign-in needs: calling code, number length, flag and a name in two languages. The search
 * passes the query and the names through the same normalizing step, so that case, accents and the
 * Arabic article make no difference, and compares calling codes separately. Results keep the order
 * of the list passed in, which itself stays unchanged.
 */
export type Country = {
  /** Two capital letters, unique. */
  iso2: string;
  /**
   * A plus and digits without spaces. The search compares with exactly this form, so a space or a
   * missing plus would keep a code from being found.
   */
  dialCode: string;
  /** The digits of a national number. */
  phoneDigits: number;
  /**
   * The asset number that `require` yields for a bundled image.
   */
  flag: number;
  nameEn: string;
  /**
   * May carry marks and the article, as the search drops both.
   */
  nameAr: string;
};

/**
 * The country that a phone entry starts with, and the first one in the list.
 */
export const DEFAULT_COUNTRY: Country = {
  iso2: 'QA',
  dialCode: '+974',
  phoneDigits: 8,
  flag: require('../../assets/flags/qa.png') as number,
  nameEn: 'Qatar',
  nameAr: 'قطر',
};

/** The neighbours first, then by English name. */
export const COUNTRIES: readonly Country[] = [
  DEFAULT_COUNTRY,
  {
    iso2: 'SA',
    dialCode: '+966',
    phoneDigits: 9,
    flag: require('../../assets/flags/sa.png') as number,
    nameEn: 'Saudi Arabia',
    nameAr: 'السعودية',
  },
  {
    iso2: 'AE',
    dialCode: '+971',
    phoneDigits: 9,
    flag: require('../../assets/flags/ae.png') as number,
    nameEn: 'United Arab Emirates',
    nameAr: 'الإمارات',
  },
  {
    iso2: 'KW',
    dialCode: '+965',
    phoneDigits: 8,
    flag: require('../../assets/flags/kw.png') as number,
    nameEn: 'Kuwait',
    nameAr: 'الكويت',
  },
  {
    iso2: 'BH',
    dialCode: '+973',
    phoneDigits: 8,
    flag: require('../../assets/flags/bh.png') as number,
    nameEn: 'Bahrain',
    nameAr: 'البحرين',
  },
  {
    iso2: 'OM',
    dialCode: '+968',
    phoneDigits: 8,
    flag: require('../../assets/flags/om.png') as number,
    nameEn: 'Oman',
    nameAr: 'عُمان',
  },
  {
    iso2: 'DZ',
    dialCode: '+213',
    phoneDigits: 9,
    flag: require('../../assets/flags/dz.png') as number,
    nameEn: 'Algeria',
    nameAr: 'الجزائر',
  },
  {
    iso2: 'BD',
    dialCode: '+880',
    phoneDigits: 10,
    flag: require('../../assets/flags/bd.png') as number,
    nameEn: 'Bangladesh',
    nameAr: 'بنغلاديش',
  },
  {
    iso2: 'EG',
    dialCode: '+20',
    phoneDigits: 10,
    flag: require('../../assets/flags/eg.png') as number,
    nameEn: 'Egypt',
    nameAr: 'مصر',
  },
  {
    iso2: 'FR',
    dialCode: '+33',
    phoneDigits: 9,
    flag: require('../../assets/flags/fr.png') as number,
    nameEn: 'France',
    nameAr: 'فرنسا',
  },
  {
    iso2: 'IN',
    dialCode: '+91',
    phoneDigits: 10,
    flag: require('../../assets/flags/in.png') as number,
    nameEn: 'India',
    nameAr: 'الهند',
  },
  {
    iso2: 'IQ',
    dialCode: '+964',
    phoneDigits: 10,
    flag: require('../../assets/flags/iq.png') as number,
    nameEn: 'Iraq',
    nameAr: 'العراق',
  },
  {
    iso2: 'IT',
    dialCode: '+39',
    phoneDigits: 10,
    flag: require('../../assets/flags/it.png') as number,
    nameEn: 'Italy',
    nameAr: 'إيطاليا',
  },
  {
    iso2: 'JO',
    dialCode: '+962',
    phoneDigits: 9,
    flag: require('../../assets/flags/jo.png') as number,
    nameEn: 'Jordan',
    nameAr: 'الأردن',
  },
  {
    iso2: 'LB',
    dialCode: '+961',
    phoneDigits: 8,
    flag: require('../../assets/flags/lb.png') as number,
    nameEn: 'Lebanon',
    nameAr: 'لبنان',
  },
  {
    iso2: 'MA',
    dialCode: '+212',
    phoneDigits: 9,
    flag: require('../../assets/flags/ma.png') as number,
    nameEn: 'Morocco',
    nameAr: 'المغرب',
  },
  {
    iso2: 'PK',
    dialCode: '+92',
    phoneDigits: 10,
    flag: require('../../assets/flags/pk.png') as number,
    nameEn: 'Pakistan',
    nameAr: 'باكستان',
  },
  {
    iso2: 'PS',
    dialCode: '+970',
    phoneDigits: 9,
    flag: require('../../assets/flags/ps.png') as number,
    nameEn: 'Palestine',
    nameAr: 'فلسطين',
  },
  {
    iso2: 'PH',
    dialCode: '+63',
    phoneDigits: 10,
    flag: require('../../assets/flags/ph.png') as number,
    nameEn: 'Philippines',
    nameAr: 'الفلبين',
  },
  {
    iso2: 'SD',
    dialCode: '+249',
    phoneDigits: 9,
    flag: require('../../assets/flags/sd.png') as number,
    nameEn: 'Sudan',
    nameAr: 'السودان',
  },
  {
    iso2: 'TN',
    dialCode: '+216',
    phoneDigits: 8,
    flag: require('../../assets/flags/tn.png') as number,
    nameEn: 'Tunisia',
    nameAr: 'تونس',
  },
  {
    iso2: 'TR',
    dialCode: '+90',
    phoneDigits: 10,
    flag: require('../../assets/flags/tr.png') as number,
    nameEn: 'Türkiye',
    nameAr: 'تركيا',
  },
  {
    iso2: 'GB',
    dialCode: '+44',
    phoneDigits: 10,
    flag: require('../../assets/flags/gb.png') as number,
    nameEn: 'United Kingdom',
    nameAr: 'المملكة المتحدة',
  },
  {
    iso2: 'US',
    dialCode: '+1',
    phoneDigits: 10,
    flag: require('../../assets/flags/us.png') as number,
    nameEn: 'United States',
    nameAr: 'الولايات المتحدة',
  },
];

/** The words of a text, each behind a space, without case, accents and the Arabic article. */
function words(text: string): string {
  // NFD splits a letter from its marks, which can then be removed: "Türkiye" becomes "turkiye",
  // and an alef with hamza becomes a plain alef. Without the split, a letter stored as one
  // character would keep its mark.
  const letters = text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();
  // The space in front ties a match to the start of a word: " uni" is in " united kingdom" but not
  // in " tunisia". It also lets the article be cut from the first word just as from later ones.
  return ` ${letters}`.replaceAll(' ال', ' ');
}

/** The countries that a search finds by name in either language, by code or by calling code. */
export function filterCountries(countries: readonly Country[], query: string): readonly Country[] {
  // A blank query becomes a single space, which is in each normalized name, so the whole list
  // comes back.
  const wanted = words(query);
  // Drops one leading plus or 00, so "+974", "00974" and "974" all give "974". A lone "+" or "00"
  // leaves nothing, and the check for an empty text below keeps that from matching every calling
  // code.
  const callingCode = query.trim().replace(/^(\+|00)/, '');
  return countries.filter(
    ({iso2, dialCode, nameEn, nameAr}) =>
      [nameEn, nameAr, iso2].some(name => words(name).includes(wanted)) ||
      (callingCode !== '' && dialCode.startsWith(`+${callingCode}`)),
  );
}
