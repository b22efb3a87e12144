import {type Asked, readNumber, readText} from '@dev-backend/asked';
import {PRO_MINIMUM} from '@dev-backend/shops/page/details';
import {vendorsIn} from '@dev-backend/shops/town';
import {inMarketCurrency, money} from '@dev-backend/town/money';
import {bannerPicture, scenePicture, tilePicture, vendorLogo} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import {PlanTypeId} from '@/records/pro';
import type {SentBy} from '@/records/route';
import type {proCashbackGet, proConfigGet} from '@/records/routes/pro';
import {chunks} from '@/utils/chunks';

import {judgeInvitation} from './family';
import {planRecord, PLANS} from './plans';
import {alreadySubscribed, cardOf, proTerms, voucherError} from './words';

export const GOOD_CODE = 'PRO30';

/** The voucher that waits for a customer, by id or under "guest". */
const proVouchersIn = recordsOf('proVouchers', (): Record<string, string> => ({112: GOOD_CODE}));

const FAQS: [question: Words, answer: Words][] = [
  [
    ['Where is delivery free?', 'أين يكون التوصيل مجانياً؟'],
    [
      `At every shop with the Pro tag, from QAR ${PRO_MINIMUM}.`,
      `في كل متجر يحمل شارة برو، للطلبات من QAR ${PRO_MINIMUM}.`,
    ],
  ],
  [
    ['Can I cancel at any time?', 'هل يمكنني الإلغاء في أي وقت؟'],
    ['Yes, in your account, with a few taps.', 'نعم، من حسابك وبخطوات قليلة.'],
  ],
  [
    ['How does the family plan work?', 'كيف تعمل الباقة العائلية؟'],
    [
      'You pay, and invite up to four others. Everybody keeps their own account.',
      'تدفع أنت وتدعو حتى أربعة أفراد، ويحتفظ كل منهم بحسابه.',
    ],
  ],
  [
    ['When am I charged?', 'متى يُخصم المبلغ؟'],
    ['Today, and then at the start of each period.', 'اليوم، ثم في بداية كل فترة.'],
  ],
  [
    ['Can I use vouchers too?', 'هل يمكنني استخدام القسائم أيضاً؟'],
    ['Yes. They come on top of your Pro benefits.', 'نعم، تُضاف إلى مزايا برو.'],
  ],
];

function benefitsOf(asked: Asked, type: PlanTypeId) {
  const family = cardOf(
    asked,
    '🏡',
    ['Five accounts, one plan', 'خمسة حسابات باشتراك واحد'],
    ['Invite up to four people, wherever they live', 'ادعُ حتى أربعة أفراد أينما كانوا'],
  );
  return [
    ...(type === PlanTypeId.FAMILY ? [family] : []),
    cardOf(
      asked,
      '🛵',
      ['Unlimited free delivery', 'توصيل مجاني بلا حدود'],
      [
        `At Pro shops, on orders from ${money(asked, PRO_MINIMUM)}`,
        `من متاجر برو، للطلبات من ${money(asked, PRO_MINIMUM)}`,
      ],
    ),
    cardOf(
      asked,
      '💰',
      ['3% cashback', 'استرداد نقدي 3%'],
      ['Straight into your wallet', 'يصل إلى محفظتك مباشرة'],
    ),
    cardOf(
      asked,
      '🎁',
      ['Offers for members', 'عروض للأعضاء'],
      ['New ones every week', 'عروض جديدة كل أسبوع'],
    ),
  ];
}

const planType = (asked: Asked, id: PlanTypeId, title: Words) => ({
  id,
  title: say(title, asked),
  banner: bannerPicture(asked, {
    // The upgrade sheet's box is lower than this shape, and would cut a strip's words off.
    shape: 'slim',
    title: ['Pro for all of you', 'برو للجميع'],
    action: null,
    motif: '🏡 🛵',
    seed: 272,
  }),
  benefits: benefitsOf(asked, id),
  items: PLANS.filter(plan => plan.type === id && !plan.isCustom).map(plan =>
    planRecord(asked, plan),
  ),
});

function invitationFields(asked: Asked, inv: string) {
  const {details, family} = judgeInvitation(asked, inv);
  return {
    benefits: benefitsOf(asked, PlanTypeId.SINGLE),
    invite: {status: family ? 'valid' : 'invalid', details},
  };
}

export function proConfigReply(asked: Asked): SentBy<typeof proConfigGet> {
  const {world, account, fields} = asked;
  const named = readText(fields.voucher_code);
  if (named && (account?.pro || named.toUpperCase() !== GOOD_CODE)) {
    return {data: account?.pro ? alreadySubscribed(asked) : voucherError(asked)};
  }
  const voucher = named || (account?.pro ? '' : proVouchersIn(world)[account?.id ?? 'guest']);
  const inv = readText(fields.inv);
  const brands = Object.values(vendorsIn(world))
    .filter(({is_pro}) => is_pro)
    .slice(0, 20);
  return {
    data: {
      header: cardOf(
        asked,
        '🛵 🍔',
        ['Free delivery, every day', 'توصيل مجاني كل يوم'],
        [
          `Join from ~~${money(asked, 30)}~~ ${money(asked, 15)} a month`,
          `اشترك ابتداءً من ~~${money(asked, 30)}~~ ${money(asked, 15)} شهرياً`,
        ],
      ),
      banners: [
        {
          title: say(['Two orders pay for it', 'طلبان يغطيان اشتراكك'], asked),
          image: bannerPicture(asked, {
            shape: 'slim',
            title: ['Two orders pay for it', 'طلبان يغطيان اشتراكك'],
            action: null,
            motif: '💰 🍕',
            seed: 271,
          }),
        },
      ],
      plans: [
        planType(asked, PlanTypeId.SINGLE, ['Just me', 'فردي']),
        planType(asked, PlanTypeId.FAMILY, ['Family', 'عائلي']),
      ],
      custom_plans: {
        items: PLANS.filter(({isCustom}) => isCustom).map(plan => planRecord(asked, plan)),
      },
      free_trial: {
        icon: tilePicture(asked, '🎉'),
        description: voucher
          ? say(
              [
                `30 days for --${money(asked, 30)}-- ${money(asked, 0)}`,
                `30 يوماً مقابل --${money(asked, 30)}-- ${money(asked, 0)}`,
              ],
              asked,
            )
          : say(
              [
                'Try it for 14 days: unused days are refunded',
                'جرّبه 14 يوماً، ونعيد لك قيمة الأيام المتبقية',
              ],
              asked,
            ),
      },
      pro_vendors: {
        title: say(['Unlimited free delivery from', 'توصيل مجاني بلا حدود من'], asked),
        description: say(
          ['And from every other shop with the Pro tag', 'ومن كل متجر آخر يحمل شارة برو'],
          asked,
        ),
        vendors: chunks(
          brands.map(vendor => ({icon: vendorLogo(asked, vendor)})),
          2,
        ),
      },
      faqs: FAQS.map(([question, answer]) => ({
        question: say(question, asked),
        answer: inMarketCurrency(asked, say(answer, asked)),
      })),
      terms_and_conditions: proTerms(asked),
      promo_code_enabled: 1,
      promo_code: {action_data: null},
      is_voucher_subscription: Boolean(voucher),
      voucher_code: voucher || null,
      ...(inv && invitationFields(asked, inv)),
    },
  };
}

export function cashbackReply(asked: Asked): SentBy<typeof proCashbackGet> {
  const vendor = vendorsIn(asked.world)[readNumber(asked.fields.vendor_id) ?? 0];
  const name = vendor?.name[asked.language] ?? say(['Pro shops', 'متاجر برو'], asked);
  return {
    data: {
      header_image: scenePicture(asked, 'cover', '💰 🪙', vendor?.id ?? 0),
      title: say(['Pro cashback', 'استرداد برو النقدي'], asked),
      subtitle: say([`3% back at ${name}`, `استرداد 3% من ${name}`], asked),
      description: say(
        [
          'Pro members get a part of every order back into their wallet, to spend on whatever they like.',
          'يستعيد أعضاء برو جزءاً من كل طلب في محفظتهم، لينفقوه على ما يشاؤون.',
        ],
        asked,
      ),
      terms_and_conditions: {
        title: say(['Terms and conditions', 'الشروط والأحكام'], asked),
        items: [
          say(
            [
              'Cashback counts on goods, not on fees or tips.',
              'يُحتسب الاسترداد على المنتجات دون الرسوم والإكراميات.',
            ],
            asked,
          ),
          say(['It is due once the order has been delivered.', 'يُستحق بعد توصيل الطلب.'], asked),
          say(['Cancelled orders earn none.', 'لا استرداد على الطلبات الملغاة.'], asked),
        ],
      },
    },
  };
}
