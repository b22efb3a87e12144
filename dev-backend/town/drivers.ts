import type {Words} from '@dev-backend/words';

/** Brings orders and drives trips. */
export type Driver = {
  id: string;
  name: Words;
  phone: string;
  rating: number;
  car: {make: string; model: string; color: Words; plate: string};
};

const NAMES: readonly Words[] = [
  ['Bilal', 'بلال'],
  ['Samir', 'سمير'],
  ['Joseph', 'جوزيف'],
  ['Imran', 'عمران'],
  ['Hassan', 'حسن'],
  ['Ravi', 'رافي'],
  ['Mariam', 'مريم'],
  ['Nabil', 'نبيل'],
  ['Faisal', 'فيصل'],
  ['Kofi', 'كوفي'],
  ['Anwar', 'أنور'],
  ['Rashid', 'راشد'],
  ['Elias', 'إلياس'],
  ['Hamza', 'حمزة'],
  ['Nadia', 'نادية'],
  ['Arjun', 'أرجون'],
  ['Walid', 'وليد'],
  ['Idris', 'إدريس'],
  ['Marco', 'ماركو'],
  ['Jamal', 'جمال'],
  ['Farid', 'فريد'],
  ['Amina', 'أمينة'],
  ['Khalid', 'خالد'],
  ['Yasin', 'ياسين'],
];

const CARS = [
  {make: 'Sorrel', model: 'Breeze', color: ['White', 'أبيض']},
  {make: 'Halden', model: 'Touring', color: ['Silver', 'فضي']},
  {make: 'Kestra', model: 'City', color: ['Blue', 'أزرق']},
  {make: 'Ondara', model: 'Seven', color: ['Black', 'أسود']},
  {make: 'Sorrel', model: 'Dune', color: ['Sand', 'رملي']},
] as const;

const DRIVERS: readonly Driver[] = NAMES.map((name, index) => ({
  id: `d${index + 1}`,
  name,
  phone: `+97455009${101 + index}`,
  rating: (50 - (index % 5)) / 10,
  car: {...(CARS[index % CARS.length] ?? CARS[0]), plate: String(204_518 + index * 13_417)},
}));

/** Drivers take turns, so that orders and trips with neighbouring numbers never share one. */
export const driverIdFor = (number: number) => `d${(number % DRIVERS.length) + 1}`;

export const findDriver = (id: string) => DRIVERS.find(driver => driver.id === id);
