import type {Asked} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {bannerPicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {type Invitation, PlanTypeId} from '@/records/pro';

import {findFamily, freePlaces, grantPro, type Membership} from './memberships';
import {alreadySubscribed, cardOf} from './words';

/** `family` is there while the invitation can be accepted; `details` says how things stand. */
export function judgeInvitation(asked: Asked, inv: string) {
  const family = findFamily(asked.world, ({inviteCode}) => inviteCode === inv);
  if (!family) {
    return {
      details: cardOf(
        asked,
        '✉️',
        ['This invitation has ended', 'انتهت هذه الدعوة'],
        ['Please ask for a new link.', 'يرجى طلب رابط جديد.'],
      ),
    };
  }
  if (asked.account?.pro) {
    return {details: alreadySubscribed(asked).details};
  }
  if (freePlaces(family.held) <= 0) {
    return {
      details: cardOf(
        asked,
        '🏡',
        ['This plan is full', 'اكتملت هذه الباقة'],
        ['All its places are taken.', 'لم يبقَ فيها مكان شاغر.'],
      ),
    };
  }
  const {first_name} = family.owner;
  return {
    family,
    details: cardOf(
      asked,
      '🎉',
      ['Welcome to Pro', 'أهلاً بك في برو'],
      [`You are on the family plan of ${first_name}.`, `أنت الآن ضمن باقة ${first_name} العائلية.`],
    ),
  };
}

export function acceptInvitation(asked: SignedIn, inv: string) {
  const {account} = asked;
  const {family, details} = judgeInvitation(asked, inv);
  if (family) {
    family.held.members.push({id: account.id, name: `${account.first_name} ${account.last_name}`});
    grantPro(account, PlanTypeId.FAMILY);
  }
  return {status: family ? 'accepted' : 'refused', details};
}

export const memberRecords = (asked: Asked, {members}: Membership) =>
  members.map(({id, name}) => ({
    id,
    name,
    title: say(['Remove this member?', 'إزالة هذا العضو؟'], asked),
    description: say(
      [`**${name}** loses all Pro benefits at once.`, `ستتوقف مزايا برو عن **${name}** فوراً.`],
      asked,
    ),
  }));

export function invitationOf(asked: SignedIn, {inviteCode}: Membership): Invitation {
  const link = `https://movaro.app/?inv=${inviteCode}`;
  const {first_name} = asked.account;
  return {
    header: {
      image: bannerPicture(asked, {
        shape: 'slim',
        title: ['Better together', 'معاً أحلى'],
        action: null,
        motif: '🏡 🎁',
        seed: 273,
      }),
    },
    steps: {
      items: [
        {title: say(['Send the link, or show the code', 'أرسل الرابط أو اعرض الرمز'], asked)},
        {title: say(['They open it and accept', 'يفتح المدعو الدعوة ويقبلها'], asked)},
        {
          title: say(
            ['Their delivery is free from then on', 'يصبح توصيله مجانياً على الفور'],
            asked,
          ),
        },
      ],
    },
    invite_code: {
      title: say(['Invite with a QR code', 'ادعُ برمز QR'], asked),
      description: say(['Tap to enlarge it', 'اضغط لتكبيره'], asked),
    },
    invite_link: link,
    invite_message: {
      title: say(['Join my Movaro Pro family', 'انضم إلى عائلتي في موفارو برو'], asked),
      content: say(
        [
          `${first_name} invites you to Movaro Pro: ${link}`,
          `دعوة من ${first_name} إلى موفارو برو: ${link}`,
        ],
        asked,
      ),
    },
  };
}
