import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {bookOf} from '@dev-backend/town/addresses';
import {money} from '@dev-backend/town/money';
import {tilePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {rewardClaimed} from '@/records/routes/addresses';
import {challengeInvite} from '@/records/routes/challengeInvite';
import {rewardClaim, rewardStatus} from '@/records/routes/rewards';

import {award, FOLLOW_UPS, prizeName, PRIZES} from './prizes';
import {challengeOf, finishChallenge, invitedBy, parcelsIn, STEPS, stepsOf} from './progress';
import {challengeRecord, missingAddress} from './records';

export const challengeRoutes = new Hono<TownEnv>();

const NO_GIFT = ['There is no gift to open yet.', 'لا توجد هدية لفتحها بعد.'] as const;
const NOT_WON = ['This gift needs no address.', 'هذه الهدية لا تحتاج إلى عنوان.'] as const;
const ABROAD = ['We do not deliver to this place yet.', 'لا نوصل إلى هذا المكان بعد.'] as const;
const REWARD_SENT = ['Your reward is on its way.', 'جائزتك في طريقها إليك.'] as const;

serveCustomer(challengeRoutes, rewardStatus, asked => ({
  data: {gift_info: challengeRecord(asked), address_info: missingAddress(asked)},
}));

serveCustomer(challengeRoutes, rewardClaim, (asked, context) => {
  const {fields} = asked;
  const challenge = challengeOf(asked);
  if (readNumber(fields.reward_id) !== challenge.id || stepsOf(asked, challenge) < STEPS) {
    return refuse(context, 400, NO_GIFT);
  }
  const won = award(asked, challenge.id, readNumber(fields.selected_index) ?? 0);
  finishChallenge(asked, challenge, PRIZES.indexOf(won));
  const [button, note] = FOLLOW_UPS[won.kind];
  const boxes = PRIZES.map((prize, index) => ({
    id: index + 1,
    isSelected: prize === won || null,
    title: prizeName(asked, prize),
    description: say(FOLLOW_UPS[prize.kind][1], asked),
    smsRewardName: prizeName(asked, prize),
    image: tilePicture(asked, prize.motif),
  }));
  return {
    data: {
      // Not in the order of the boxes: putting the prize into the tapped one is the app's work.
      reward_info: boxes.reverse(),
      address_info: won.kind === 'address' ? missingAddress(asked) : null,
      post_claim: {
        navigate_to: won.kind,
        btn_text: say(button, asked),
        description: say(note, asked),
      },
    },
  };
});

serveCustomer(challengeRoutes, rewardClaimed, (asked, context) => {
  const {world, account, fields} = asked;
  const parcel = parcelsIn(world)[readNumber(fields.reward_id) ?? 0];
  if (parcel?.customer_id !== account.id) {
    return refuse(context, 404, NOT_WON);
  }
  const address = bookOf(world, account.id).local.find(
    ({id}) => id === readNumber(fields.address_id),
  );
  if (!address) {
    return context.json({status: 400, message_en: say(ABROAD, asked)});
  }
  parcel.address_id = address.id;
  return {message_en: say(REWARD_SENT, asked)};
});

serveCustomer(challengeRoutes, challengeInvite, asked => {
  const code = `R${asked.account.id}`;
  const shareLink = `https://movaro.app/?referral_code=${code}`;
  const earlier = [
    {name: say(['Salma Nasser', 'سلمى ناصر'], asked), hasSkipped: true},
    {name: say(['Yousef Karam', 'يوسف كرم'], asked), hasSkipped: false},
  ];
  const friends = [
    ...invitedBy(asked).map(({name, order}) => ({name, hasSkipped: order !== undefined})),
    ...(asked.account.id === 102 ? earlier : []),
  ];
  return {
    data: {
      shareLink,
      shareMessage: say(
        [`Sign up with my code ${code}: ${shareLink}`, `سجّل برمزي ${code}: ${shareLink}`],
        asked,
      ),
      invitedFriends: friends.map(({name, hasSkipped}) =>
        hasSkipped
          ? {name, status: say(['Box skipped', 'تخطّيت صندوقاً'], asked), bgColor: '#D4FF3D'}
          : {name, status: say(['Signed up', 'سجّل'], asked), bgColor: null},
      ),
      info: {
        title: say(['Invite a friend. Skip a box.', 'ادعُ صديقاً وتخطَّ صندوقاً.'], asked),
        caption: say(
          [
            `You move one step ahead when a new customer’s first ${money(asked, 50)}+ order is delivered.`,
            `تتقدّم خطوة عند توصيل أول طلب لعميل جديد بقيمة ${money(asked, 50)} أو أكثر.`,
          ],
          asked,
        ),
        img: tilePicture(asked, '💌 🎁'),
      },
    },
  };
});
