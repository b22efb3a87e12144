import type {SignedIn} from '@dev-backend/guards';
import {money} from '@dev-backend/town/money';
import {scenePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {SentBy} from '@/records/route';
import type {rideInviteGet} from '@/records/routes/rides';

const FRIENDS_DISCOUNT = 20;
const VOUCHER = 15;

const TERMS = [
  [
    'Your friend is new to our rides, signs up with your code and takes a first ride.',
    'أن يكون صديقك جديداً على مشاويرنا، ويسجّل برمزك، ويأخذ أول مشوار له.',
  ],
  [
    'Your voucher comes when that ride has ended, for up to ten friends a month.',
    'تصلك القسيمة بعد انتهاء ذلك المشوار، لعشرة أصدقاء في الشهر كحد أقصى.',
  ],
  [
    'Neither can be paid out or used with another offer.',
    'لا يمكن صرف أي منهما نقداً أو استخدامه مع عرض آخر.',
  ],
] as const;

const STYLE = 'padding: 8px; font: 16px/1.6 system-ui, sans-serif; color: #6b6275';

/** Bringing a friend to the rides: they ride for less, and the customer gets a voucher. */
export const rideReferralReply = (asked: SignedIn): SentBy<typeof rideInviteGet> => {
  const code = `GO${asked.account.id}`;
  const points = TERMS.map(words => `<li>${say(words, asked)}</li>`);
  return {
    data: {
      headerImage: scenePicture(asked, 'cover', '🚕 🎁 👋', 'ride-invite'),
      termsAndConditions: {
        title: say(['Bring a friend', 'ادعُ صديقاً'], asked),
        web_view_content: `<div dir="${say(['ltr', 'rtl'], asked)}" style="${STYLE}"><ol>${points.join('')}</ol></div>`,
      },
      steps: [
        {
          type: 'referral',
          title: say(['Ride together for less', 'مشاوير أوفر مع الأصدقاء'], asked),
          subtitle: say(
            ['Your friend enters it when they sign up', 'يُدخله صديقك عند التسجيل'],
            asked,
          ),
          referralCode: code,
          shareMessage: say(
            [
              `Your first ride is ${FRIENDS_DISCOUNT}% off with my code ${code}.`,
              `مشوارك الأول بخصم ${FRIENDS_DISCOUNT}% مع رمزي ${code}.`,
            ],
            asked,
          ),
        },
        {
          type: 'invitees',
          title: say(['Your friend gets', 'يحصل صديقك على'], asked),
          subtitle: say(
            [`${FRIENDS_DISCOUNT}% off the first ride`, `خصم ${FRIENDS_DISCOUNT}% على أول مشوار`],
            asked,
          ),
          validity: say(['For 30 days after signing up', 'لمدة 30 يوماً بعد التسجيل'], asked),
        },
        {
          type: 'voucher',
          title: say(['You get', 'تحصل أنت على'], asked),
          subtitle: say(
            [`A voucher of ${money(asked, VOUCHER)}`, `قسيمة بقيمة ${money(asked, VOUCHER)}`],
            asked,
          ),
          validity: say(['For 60 days, on any ride', 'لمدة 60 يوماً، على أي مشوار'], asked),
        },
      ],
    },
  };
};
