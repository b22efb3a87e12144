import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {scenePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {
  membersChange,
  subscribeByCode,
  subscriptionChange,
  subscriptionGet,
} from '@/records/routes/pro';

import {GOOD_CODE} from './config';
import {cancelTermsOf, detailsOf} from './details';
import {acceptInvitation} from './family';
import {
  endMembership,
  endOf,
  type Membership,
  membershipOf,
  refundOf,
  revokePro,
  startMembership,
} from './memberships';
import {MONTHLY} from './plans';
import {proPurchaseRoutes} from './purchaseRoutes';
import {alreadySubscribed, NO_MEMBER, voucherError} from './words';

export const proRoutes = new Hono<TownEnv>().route('/', proPurchaseRoutes);

serveCustomer(proRoutes, subscriptionGet, asked => {
  const held = membershipOf(asked);
  if (held && !held.renews && endOf(held) <= now(asked.world).getTime()) {
    endMembership(asked, held);
  }
  return {data: detailsOf(asked)};
});

/** With a refund, or with nothing paid, it ends at once; otherwise with the period. */
function unsubscribe(asked: SignedIn, held: Membership) {
  const refund = refundOf(asked.world, held);
  held.renews = false;
  if (refund > 0) {
    moveWallet(asked.world, asked.account.id, refund, ['Pro refund', 'استرداد اشتراك برو']);
  }
  if (refund > 0 || held.hasFailedRenewal) {
    endMembership(asked, held);
  }
}

serveCustomer(proRoutes, subscriptionChange, (asked, context) => {
  const held = membershipOf(asked);
  if (!held?.means) {
    return refuse(context, 302, NO_MEMBER);
  }
  switch (asked.fields.action) {
    case 'verify_unsubscribe':
      return {data: cancelTermsOf(asked, held)};
    case 'unsubscribe':
      unsubscribe(asked, held);
      return {message_en: say(['Your membership has been cancelled.', 'تم إلغاء عضويتك.'], asked)};
    case 'resubscribe':
      held.renews = true;
      return {message_en: say(['Your membership renews again.', 'ستتجدد عضويتك من جديد.'], asked)};
    default:
      return refuse(context, 400, ['This action is unknown.', 'الإجراء غير معروف.']);
  }
});

serveCustomer(proRoutes, membersChange, (asked, context) => {
  const {action, inv, member_id} = asked.fields;
  if (action === 'accept') {
    return {data: acceptInvitation(asked, readText(inv))};
  }
  const held = membershipOf(asked);
  const member = held?.members.find(({id}) => id === readNumber(member_id));
  if (!held || !member) {
    return refuse(context, 404, ['This member is not on your plan.', 'هذا العضو ليس ضمن باقتك.']);
  }
  held.members = held.members.filter(one => one !== member);
  revokePro(asked.world, member.id);
  return {
    message_en: say(
      [`${member.name} is no longer on your plan.`, `تمت إزالة ${member.name} من باقتك.`],
      asked,
    ),
  };
});

serveCustomer(proRoutes, subscribeByCode, asked => {
  if (asked.account.pro) {
    return {data: alreadySubscribed(asked)};
  }
  if (readText(asked.fields.voucher_code).toUpperCase() !== GOOD_CODE) {
    return {data: voucherError(asked)};
  }
  startMembership(asked, MONTHLY);
  return {
    data: {
      title: say(['30 days of Pro are yours', 'حصلت على 30 يوماً من برو'], asked),
      description: say(
        ['Nothing is charged, and nothing renews.', 'لن يُخصم أي مبلغ، ولن يتجدد الاشتراك.'],
        asked,
      ),
      banner: scenePicture(asked, 'cover', '🎉 🛵', 275),
    },
  };
});
