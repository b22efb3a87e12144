import type {SignedIn} from '@dev-backend/guards';
import {scenePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlanTypeId, type proDetails} from '@/records/pro';
import type {Sent} from '@/records/shape';

import {invitationOf, memberRecords} from './family';
import {
  dateText,
  endOf,
  findFamily,
  freePlaces,
  type Membership,
  membershipOf,
  planOf,
  refundOf,
} from './memberships';
import {priceText} from './plans';
import {proTerms} from './words';

type Details = Sent<typeof proDetails>;

function ownersRows(asked: SignedIn, held: Membership): Details['rows'] {
  const plan = planOf(held);
  const end = dateText(asked, endOf(held));
  const planRow = {
    title: say(plan.name, asked),
    body: priceText(asked, held.means ? plan.price : 0),
    action: plan.type === PlanTypeId.SINGLE ? {type: 'upgrade'} : null,
    badge: held.renews ? say(['Active', 'نشط'], asked) : null,
  };
  if (!held.renews) {
    return [planRow, {title: say(['Ends on', 'ينتهي في'], asked), body: end}];
  }
  const data = {
    title: say(['Leave Pro?', 'هل تريد مغادرة برو؟'], asked),
    description: say(
      [
        'You would lose #@free delivery# and your cashback.',
        'ستفقد #@التوصيل المجاني# والاسترداد النقدي.',
      ],
      asked,
    ),
  };
  return [
    planRow,
    {
      title: held.hasFailedRenewal
        ? say(['Due since', 'مستحق منذ'], asked)
        : say(['Next payment', 'الدفعة القادمة'], asked),
      body: end,
    },
    {
      title: say(['Payment method', 'طريقة الدفع'], asked),
      body: held.means?.label,
      action: {type: 'change_payment_method'},
    },
    {
      title: say(['Membership', 'العضوية'], asked),
      body: say(['Renews by itself', 'تتجدد تلقائياً'], asked),
      action: {type: 'unsubscribe', data},
    },
  ];
}

function ownersDetails(asked: SignedIn, held: Membership): Details {
  const isFamily = planOf(held).type === PlanTypeId.FAMILY;
  const price = priceText(asked, planOf(held).price);
  const isCancelled = !held.renews && held.means !== undefined;
  const failure = {
    title: say(['Your renewal has failed', 'تعذّر تجديد اشتراكك'], asked),
    description: say(
      [
        `We could not charge ${price} to your card. Try again to keep Pro.`,
        `لم نتمكن من خصم ${price} من بطاقتك. أعد المحاولة لتحتفظ ببرو.`,
      ],
      asked,
    ),
  };
  return {
    rows: ownersRows(asked, held),
    extra: isCancelled ? {action: 'resubscribe'} : isFamily ? null : {action: 'upgrade'},
    failed_payment: held.hasFailedRenewal ? {action: 'retry', action_data: failure} : null,
    members: memberRecords(asked, held),
    free_places: String(freePlaces(held)),
    invitation: isFamily ? invitationOf(asked, held) : null,
  };
}

function invitedDetails(asked: SignedIn): Details {
  const family = findFamily(asked.world, ({members}) =>
    members.some(({id}) => id === asked.account.id),
  );
  const name = family?.owner.first_name;
  return {
    rows: [
      {
        title: say(['Movaro Pro', 'موفارو برو'], asked),
        body: name && say([`On the family plan of ${name}`, `ضمن باقة ${name} العائلية`], asked),
        badge: say(['Active', 'نشط'], asked),
      },
    ],
  };
}

export function detailsOf(asked: SignedIn): Details | null {
  const {pro} = asked.account;
  if (!pro) {
    return null;
  }
  const held = membershipOf(asked);
  return {
    pro_data: {pro_type: pro.type, pro_savings: pro.savings},
    banner: scenePicture(asked, 'cover', '🛵 💰', 274),
    savings: {
      title: priceText(asked, pro.savings),
      description: say(['Saved with Pro so far', 'وفّرتها مع برو حتى الآن'], asked),
    },
    terms_and_conditions: proTerms(asked),
    ...(held ? ownersDetails(asked, held) : invitedDetails(asked)),
  };
}

export function cancelTermsOf(asked: SignedIn, held: Membership) {
  const refund = refundOf(asked.world, held);
  const end = dateText(asked, endOf(held));
  return {
    popupTitle: say(['Cancel your membership', 'إلغاء عضويتك'], asked),
    popupDescription:
      refund > 0 || held.hasFailedRenewal
        ? say(['Your benefits end #@right away#.', 'تنتهي مزاياك #@على الفور#.'], asked)
        : say(
            [
              `You keep Pro until #@${end}#. Nothing is refunded.`,
              `تحتفظ ببرو حتى #@${end}#، ولا يُسترد أي مبلغ.`,
            ],
            asked,
          ),
    isRefundable: refund > 0,
    refundAmount: priceText(asked, refund),
    refundDescription: say(['Goes back to your wallet', 'يُعاد إلى محفظتك'], asked),
  };
}
