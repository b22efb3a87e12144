import type {Asked} from '@dev-backend/asked';
import {firstVendorId, type TownVendor} from '@dev-backend/shops/town';
import {picture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';

/** A chef's id is the place in this list, from 1. The motif begins with the portrait. */
export const CHEFS = [
  {
    name: ['Salma Haddad', 'سلمى حداد'],
    motif: '👩‍🍳 🍋 🫒',
    story: [
      'Salma learned to cook between the lemon trees of her grandmother’s garden. After twelve years in the kitchens of Lyon and Beirut she came back to the dishes of her childhood, and makes them lighter than you remember.',
      'تعلّمت سلمى الطهي بين أشجار الليمون في حديقة جدتها. وبعد اثني عشر عاماً في مطابخ ليون وبيروت عادت إلى أطباق طفولتها، لتقدّمها أخفّ مما تتذكرها.',
    ],
  },
  {
    name: ['Marco Bellini', 'ماركو بيليني'],
    motif: '👨‍🍳 🍝 🍅',
    story: [
      'Marco rolls his pasta by hand every morning, as three generations did before him. He believes that no plate needs more than five ingredients, provided that each of them is the best of its season.',
      'يفرد ماركو عجينته بيديه كل صباح، كما فعلت ثلاثة أجيال قبله. ويؤمن بأن الطبق لا يحتاج إلى أكثر من خمسة مكوّنات، ما دام كل منها أجود ما في موسمه.',
    ],
  },
  {
    name: ['Aiko Mori', 'آيكو موري'],
    motif: '👩‍🍳 🍣 🍵',
    story: [
      'Aiko spent her first three years as a cook on nothing but rice. Today she is at the fish market before sunrise, and writes the evening’s menu on the way back.',
      'أمضت آيكو سنواتها الثلاث الأولى في المطبخ تُتقن الأرز وحده. واليوم تسبق الشمس إلى سوق السمك، وتكتب قائمة المساء في طريق عودتها.',
    ],
  },
  {
    name: ['Rashid Al Noor', 'راشد النور'],
    motif: '👨‍🍳 🦞 🐟',
    story: [
      'The son of a pearl diver’s son, Rashid cooks what the Gulf gives. He dries his own limes, grinds his own spices and grills only over charcoal.',
      'راشد حفيد غوّاص لؤلؤ، يطهو ما يجود به الخليج. يجفّف اللومي بنفسه ويطحن بهاراته بيده، ولا يشوي إلا على الجمر.',
    ],
  },
  {
    name: ['Élise Garnier', 'إليز غارنييه'],
    motif: '👩‍🍳 🍮 🍓',
    story: [
      'Élise began as a pastry cook, and still builds every menu backwards from the dessert. Her sauces take three days; she has never found a way to hurry them.',
      'بدأت إليز صانعةَ حلويات، وما زالت تبني كل قائمة انطلاقاً من طبق التحلية. تستغرق صلصاتها ثلاثة أيام، ولم تجد يوماً سبيلاً لاستعجالها.',
    ],
  },
  {
    name: ['Arjun Menon', 'أرجون مينون'],
    motif: '👨‍🍳 🍛 🌶️',
    story: [
      'Arjun grew up above a spice warehouse on the Malabar coast. He collects recipes from home kitchens, and names each dish after the person who taught it to him.',
      'نشأ أرجون فوق مخزن للتوابل على ساحل مليبار. يجمع الوصفات من مطابخ البيوت، ويسمّي كل طبق باسم من علّمه إياه.',
    ],
  },
  {
    name: ['Dana Saleh', 'دانة صالح'],
    motif: '👩‍🍳 🥩 🍄',
    story: [
      'Dana left an architect’s office for the open fire. She cooks in one restaurant only, so that every plate passes through her hands.',
      'تركت دانة مكتب العمارة من أجل النار المكشوفة. تطهو في مطعم واحد فقط، كي يمرّ كل طبق بين يديها.',
    ],
  },
] as const;

const FIRST_VENDOR = firstVendorId(PlatformType.PRIME) + 1;
const WITH_MANY_KITCHENS = CHEFS.length - 1;

/** One to three for each prime vendor. The last chef cooks for the first vendor alone. */
export function chefIdsOf({id, platform}: TownVendor): number[] {
  if (platform !== PlatformType.PRIME) {
    return [];
  }
  const ids = [0, 1, 2].slice(0, 1 + (id % 3)).map(turn => ((id + turn) % WITH_MANY_KITCHENS) + 1);
  return id === FIRST_VENDOR ? [CHEFS.length, ...ids] : ids;
}

export const chefsOf = (vendor: TownVendor, asked: Asked) =>
  CHEFS.map(({name, motif}, index) => ({
    id: index + 1,
    name: say(name, asked),
    image: picture(asked.origin, 'icon', motif.split(' ')[0] ?? ''),
  })).filter(({id}) => chefIdsOf(vendor).includes(id));
