/** What is said of a reward of each kind. "#" marks bold stretches. */

import type {Asked} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';

import type {LanguageId} from '@/constants/enumerations';

import {RewardKind, type TownReward} from './rewardCatalogue';

export const VOUCHER_DAYS = 60;

type KindWords = {lines: Words[]; terms: Words; done: Words; next: Words};

export const KIND_WORDS: Record<RewardKind, KindWords> = {
  [RewardKind.DELIVERED]: {
    lines: [
      ['#Delivered free# to the address you choose', '#توصيل مجاني# إلى العنوان الذي تختاره'],
      ['Arrives within #3 working days#', 'يصلك خلال #3 أيام عمل#'],
    ],
    terms: [
      'We call before we come. A damaged gift is replaced within #7 days#.',
      'نتصل بك قبل الوصول. تُستبدل الهدية التالفة خلال #7 أيام#.',
    ],
    done: [
      'Your gift is on its way. We will call before we come.',
      'هديتك في الطريق إليك، وسنتصل بك قبل الوصول.',
    ],
    next: ['View redeemed items', 'عرض المكافآت المستبدلة'],
  },
  [RewardKind.VOUCHER]: {
    lines: [
      ['#Show the code# at the partner’s till', '#اعرض الرمز# عند صندوق الشريك'],
      [`Valid for #${VOUCHER_DAYS} days#`, `صالحة لمدة #${VOUCHER_DAYS} يوماً#`],
    ],
    terms: [
      'Good for #one visit# at any branch. It cannot be combined with other offers.',
      'صالحة #لزيارة واحدة# في أي فرع، ولا تُجمع مع عروض أخرى.',
    ],
    done: ['Show this code at the till.', 'اعرض هذا الرمز عند الصندوق.'],
    next: ['View redeemed items', 'عرض المكافآت المستبدلة'],
  },
  [RewardKind.WALLET]: {
    lines: [
      ['In your wallet #at once#', 'يُضاف إلى محفظتك #فوراً#'],
      ['Good for #any order#', 'يصلح #لأي طلب#'],
    ],
    terms: [
      'The credit pays for orders #in the app#.',
      'يُستخدم الرصيد لدفع الطلبات #داخل التطبيق#.',
    ],
    done: ['The credit is in your wallet.', 'أُضيف الرصيد إلى محفظتك.'],
    next: ['Go to wallet', 'الذهاب إلى المحفظة'],
  },
  [RewardKind.DONATION]: {
    lines: [['We give #in your name#, and keep nothing', 'نتبرع #باسمك# ولا نقتطع شيئاً']],
    terms: ['Gifts are passed on #once a month#.', 'تُسلَّم التبرعات #مرة كل شهر#.'],
    done: ['Thank you for giving.', 'شكراً لعطائك.'],
    next: ['Done', 'تم'],
  },
};

export const ONLY_ONCE: Words = ['#Once# for each member', '#مرة واحدة# لكل عضو'];

const FINAL: Words = [
  'Pearls that you have spent are #not returned#, and a reward cannot be exchanged for cash.',
  'اللآلئ المستبدلة #لا تُسترد#، ولا يمكن صرف المكافأة نقداً.',
];

export const termsOf = ({kind}: TownReward, asked: Asked) => ({
  title: say(['Terms & Conditions', 'الشروط والأحكام'], asked),
  description: `${say(KIND_WORDS[kind].terms, asked)}\n${say(FINAL, asked)}`,
});

export const dayOf = (time: number, language: LanguageId) =>
  new Date(time).toLocaleDateString(language ? 'ar-u-nu-latn' : 'en-GB', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });
