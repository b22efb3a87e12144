import {distance} from '@dev-backend/town/areas';
import type {Words} from '@dev-backend/words';

import type {Point} from '@/records/common';
import {searchable} from '@/utils/searchable';

export type City = {
  name: Words;
  country: Words;
  region: string;
  /** Hours ahead of UTC. */ zone: number;
};
export type Airport = Point & {code: string; name: Words; city: City};

/**
 * City, country, its region, hours ahead of UTC; then its airports with their places. The first city
 * is the town itself.
 */
const PLACES = `Vudiv City/مدينة فوديف|Vudiv/فوديف|QA|3|VDV,25.273,51.608,Vudiv International Airport/مطار فوديف الدولي;VDW,25.117,51.314,Vudiv West Airport/مطار فوديف الغربي
Dubai/دبي|United Arab Emirates/الإمارات|AE|4|DXB,25.253,55.365,Dubai International Airport/مطار دبي الدولي
Riyadh/الرياض|Saudi Arabia/السعودية|SA|3|RUH,24.958,46.699,King Khalid Airport/مطار الملك خالد
Kuwait City/مدينة الكويت|Kuwait/الكويت|KW|3|KWI,29.227,47.969,Kuwait International Airport/مطار الكويت الدولي
Muscat/مسقط|Oman/عُمان|OM|4|MCT,23.593,58.284,Muscat International Airport/مطار مسقط الدولي
Amman/عمّان|Jordan/الأردن|JO|3|AMM,31.723,35.993,Queen Alia Airport/مطار الملكة علياء
Cairo/القاهرة|Egypt/مصر|EG|2|CAI,30.122,31.406,Cairo International Airport/مطار القاهرة الدولي
Beirut/بيروت|Lebanon/لبنان|LB|2|BEY,33.821,35.488,Beirut Airport/مطار بيروت
Istanbul/إسطنبول|Turkey/تركيا|TR|3|IST,41.275,28.752,Istanbul Airport/مطار إسطنبول
London/لندن|United Kingdom/المملكة المتحدة|GB|0|LHR,51.47,-0.454,Heathrow Airport/مطار هيثرو;LGW,51.148,-0.19,Gatwick Airport/مطار غاتويك
Paris/باريس|France/فرنسا|FR|1|CDG,49.01,2.549,Charles de Gaulle Airport/مطار شارل ديغول
Mumbai/مومباي|India/الهند|IN|5.5|BOM,19.089,72.868,Mumbai Airport/مطار مومباي
Manila/مانيلا|Philippines/الفلبين|PH|8|MNL,14.509,121.019,Manila Airport/مطار مانيلا
Kuala Lumpur/كوالالمبور|Malaysia/ماليزيا|MY|8|KUL,2.746,101.71,Kuala Lumpur Airport/مطار كوالالمبور`;

function wordsOf(text = ''): Words {
  const [english = '', arabic = ''] = text.split('/');
  return [english, arabic];
}

export const AIRPORTS: Airport[] = PLACES.split('\n').flatMap(line => {
  const [name, country, region = '', zone, airports = ''] = line.split('|');
  const city = {name: wordsOf(name), country: wordsOf(country), region, zone: Number(zone)};
  return airports.split(';').map((airport): Airport => {
    const [code = '', latitude, longitude, title] = airport.split(',');
    return {
      code,
      name: wordsOf(title),
      city,
      latitude: Number(latitude),
      longitude: Number(longitude),
    };
  });
});

export const findAirport = (code: unknown) =>
  AIRPORTS.find(airport => airport.code === String(code).toUpperCase());

export const nearestAirport = (point: Point) =>
  AIRPORTS.toSorted((one, other) => distance(point, one) - distance(point, other))[0];

/** By what a customer may type: a code, or words of the airport, its city or its country. */
export function airportsLike(typed: string): Airport[] {
  const words = searchable(typed);
  return AIRPORTS.filter(({code, name, city}) =>
    [code, ...name, ...city.name, ...city.country].some(one => searchable(one).includes(words)),
  );
}
