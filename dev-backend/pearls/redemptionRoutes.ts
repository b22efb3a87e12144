import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {inMarketCurrency} from '@dev-backend/town/money';
import {logoPicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {partnerReceiptGet, partnerVoucherGet, redemptionsGet} from '@/records/routes/pearlRewards';

import {codePicture} from './codePicture';
import {findReward} from './rewardCatalogue';
import {DAY, redemptionsOf, rewardPicture, type TownRedemption} from './rewards';
import {dayOf, termsOf, VOUCHER_DAYS} from './rewardWords';

const NO_VOUCHER = ['There is no such voucher.', 'لا توجد قسيمة كهذه.'] as const;

export const codeOf = ({id, reward_id}: TownRedemption) => `PRL-${reward_id}-${id}`;

/** Nothing for another member's redemption, and for one that is no partner's voucher. */
function voucherOf(asked: SignedIn) {
  const {world, account, origin, fields} = asked;
  const redemption = redemptionsOf(world, account.id).find(({id}) => id === readNumber(fields.id));
  const reward = findReward(redemption?.reward_id);
  if (!redemption || !reward?.partner) {
    return undefined;
  }
  const code = codeOf(redemption);
  const endsAt = redemption.at + VOUCHER_DAYS * DAY;
  return {
    name: say(reward.name, asked),
    partner: {
      name: say(reward.partner, asked),
      logo: logoPicture(origin, reward.partner[0], reward.motif),
    },
    code,
    code_image: codePicture(origin, code),
    terms: termsOf(reward, asked),
    lastDay: dayOf(endsAt, asked.language),
    state: redemption.is_used ? 'used' : endsAt < now(world).getTime() ? 'expired' : 'active',
  } as const;
}

const STATES = {
  active: ['Active', 'سارية'],
  used: ['Used', 'مستخدمة'],
  expired: ['Expired', 'منتهية'],
} as const;

export const redemptionRoutes = new Hono<TownEnv>();

serveCustomer(redemptionRoutes, redemptionsGet, asked => ({
  data: {
    redemptions: redemptionsOf(asked.world, asked.account.id).map(({id, reward_id, at}) => {
      const reward = findReward(reward_id);
      return {
        id,
        name: reward && inMarketCurrency(asked, say(reward.name, asked)),
        date: dayOf(at, asked.language),
        image: reward && rewardPicture(asked, reward),
        action: reward?.partner ? {redemption_id: id} : null,
      };
    }),
  },
}));

serveCustomer(redemptionRoutes, partnerVoucherGet, (asked, context) => {
  const voucher = voucherOf(asked);
  if (!voucher) {
    return refuse(context, 404, NO_VOUCHER);
  }
  const {partner, code, code_image, terms, state} = voucher;
  return {
    data: {
      partner,
      code,
      code_image,
      terms,
      status: {label: say(STATES[state], asked), is_active: state === 'active'},
      facts: [
        {label: say(['Reward', 'المكافأة'], asked), value: voucher.name},
        {label: say(['Valid until', 'صالحة حتى'], asked), value: voucher.lastDay},
      ],
      instruction:
        state === 'active'
          ? say(
              [
                'Show this code at the till before you pay.',
                'اعرض هذا الرمز عند الصندوق قبل الدفع.',
              ],
              asked,
            )
          : say(
              ['This voucher can no longer be used.', 'لم يعد بالإمكان استخدام هذه القسيمة.'],
              asked,
            ),
      support: {
        text: say(['Need help? Call us', 'تحتاج إلى مساعدة؟ اتصل بنا'], asked),
        phone: '+974 5500 0000',
      },
    },
  };
});

serveCustomer(redemptionRoutes, partnerReceiptGet, (asked, context) => {
  const voucher = voucherOf(asked);
  if (!voucher) {
    return refuse(context, 404, NO_VOUCHER);
  }
  const {partner, code} = voucher;
  return {
    data: {
      header: {icon: partner.logo, title: partner.name, subtitle: voucher.name},
      body: {image: voucher.code_image, serial_number: code, ...voucher.terms},
      footer: {text: voucher.lastDay},
      filename: `voucher-${code}.png`,
    },
  };
});
