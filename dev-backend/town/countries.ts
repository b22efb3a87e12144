import {ARABIC, type LanguageId} from '@/constants/enumerations';
import type {DialCode} from '@/records/customer';
import type {Country} from '@/records/startup';

import {flagPicture} from './pictures';

export const HOME_COUNTRY = ['Vudiv', 'فوديف'] as const;
export const HOME_DIAL_CODE = {id: 1, country_mobile_code: '+974', number_of_digits: 8};

/** Countries of the world: calling code and digits of a mobile number. */
const ABROAD: Record<string, [code: number, digits: number]> = {
  SA: [966, 9],
  AE: [971, 9],
  KW: [965, 8],
  BH: [973, 8],
  OM: [968, 8],
  AF: [93, 9],
  AL: [355, 9],
  DZ: [213, 9],
  AR: [54, 10],
  AM: [374, 8],
  AU: [61, 9],
  AT: [43, 10],
  AZ: [994, 9],
  BD: [880, 10],
  BY: [375, 9],
  BE: [32, 9],
  BT: [975, 8],
  BA: [387, 8],
  BR: [55, 11],
  BG: [359, 9],
  CM: [237, 9],
  CA: [1, 10],
  TD: [235, 8],
  CL: [56, 9],
  CN: [86, 11],
  CO: [57, 10],
  KM: [269, 7],
  HR: [385, 9],
  CY: [357, 8],
  CZ: [420, 9],
  DK: [45, 8],
  DJ: [253, 8],
  EG: [20, 10],
  ER: [291, 7],
  EE: [372, 8],
  ET: [251, 9],
  FI: [358, 9],
  FR: [33, 9],
  GE: [995, 9],
  DE: [49, 11],
  GH: [233, 9],
  GR: [30, 10],
  HK: [852, 8],
  HU: [36, 9],
  IS: [354, 7],
  IN: [91, 10],
  ID: [62, 11],
  IR: [98, 10],
  IQ: [964, 10],
  IE: [353, 9],
  IT: [39, 10],
  JP: [81, 10],
  JO: [962, 9],
  KZ: [7, 10],
  KE: [254, 9],
  KR: [82, 10],
  KG: [996, 9],
  LV: [371, 8],
  LB: [961, 8],
  LY: [218, 9],
  LT: [370, 8],
  LU: [352, 9],
  MY: [60, 9],
  MV: [960, 7],
  MT: [356, 8],
  MR: [222, 8],
  MU: [230, 8],
  MX: [52, 10],
  MD: [373, 8],
  MN: [976, 8],
  ME: [382, 8],
  MA: [212, 9],
  MM: [95, 9],
  NP: [977, 10],
  NL: [31, 9],
  NZ: [64, 9],
  NG: [234, 10],
  NO: [47, 8],
  PK: [92, 10],
  PS: [970, 9],
  PE: [51, 9],
  PH: [63, 10],
  PL: [48, 9],
  PT: [351, 9],
  RO: [40, 9],
  RU: [7, 10],
  RW: [250, 9],
  SN: [221, 9],
  RS: [381, 9],
  SG: [65, 8],
  SK: [421, 9],
  SI: [386, 8],
  SO: [252, 8],
  ZA: [27, 9],
  ES: [34, 9],
  LK: [94, 9],
  SD: [249, 9],
  SE: [46, 9],
  CH: [41, 9],
  SY: [963, 9],
  TW: [886, 9],
  TJ: [992, 9],
  TZ: [255, 9],
  TH: [66, 9],
  TN: [216, 8],
  TR: [90, 10],
  TM: [993, 8],
  UG: [256, 9],
  UA: [380, 9],
  GB: [44, 10],
  US: [1, 10],
  UZ: [998, 9],
  VN: [84, 9],
  YE: [967, 9],
  ZM: [260, 9],
  ZW: [263, 9],
};

const NAMES = (['en', 'ar'] as const).map(
  language => new Intl.DisplayNames(language, {type: 'region'}),
);

export function dialCodes(language: LanguageId): DialCode[] {
  const abroad = Object.entries(ABROAD).map(([region, [code, digits]], index) => ({
    id: index + 2,
    country_mobile_code: `+${code}`,
    country_name: NAMES[language]?.of(region) ?? region,
    number_of_digits: digits,
  }));
  return [{...HOME_DIAL_CODE, country_name: HOME_COUNTRY[language]}, ...abroad];
}

export function findDialCode(id: unknown, language: LanguageId = ARABIC): DialCode | undefined {
  return dialCodes(language).find(code => code.id === Number(id));
}

const SHIPPING_CURRENCIES: Record<string, string> = {
  SA: 'SAR',
  AE: 'AED',
  KW: 'KWD',
  BH: 'BHD',
  OM: 'OMR',
};

/** Where the app can run: the town's own country, then the shipping markets. */
export function markets(origin: string): Country[] {
  const shipping = Object.entries(SHIPPING_CURRENCIES).map(([region, currency_en], index) => ({
    code: index + 2,
    english_name: NAMES[0]?.of(region) ?? region,
    flagImg: flagPicture(origin, region),
    currency_en,
    GCC: true,
  }));
  const flagImg = flagPicture(origin, 'VD');
  const home = {code: 1, english_name: HOME_COUNTRY[0], flagImg, currency_en: 'QAR', GCC: false};
  return [home, ...shipping];
}

export const marketCurrency = (market: number): string =>
  markets('').find(({code}) => code === market)?.currency_en ?? 'QAR';
