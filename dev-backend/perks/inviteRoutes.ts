import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {askedBy, customersOnly, type SignedIn} from '@dev-backend/guards';
import {serveCustomer} from '@dev-backend/serve';
import {money} from '@dev-backend/town/money';
import {bannerPicture, scenePicture} from '@dev-backend/town/pictures';
import {rideReferralReply} from '@dev-backend/trips/referral';
import {say} from '@dev-backend/words';

import {inviteGet} from '@/records/routes/invite';
import {rideInviteGet} from '@/records/routes/rides';

import {friendsOf, REWARD} from './referrals';

export const inviteRoutes = new Hono<TownEnv>();

const pagesOf = (asked: SignedIn) =>
  [
    {
      title: ['Invite a friend', 'ادعُ صديقاً'],
      line: ['Send them your code', 'أرسل إليه رمزك'],
      motif: '💌 🎁 ✨',
    },
    {
      title: ['They place an order', 'يطلب صديقك'],
      line: ['Their first one counts', 'يكفي طلبه الأول'],
      motif: '🛍️ 🍔 🛵',
    },
    {
      title: [`You get ${money(asked, REWARD)}`, `تربح ${money(asked, REWARD)}`],
      line: ['Straight into your wallet', 'في محفظتك مباشرة'],
      motif: '💰 🪙 ✨',
    },
  ] as const;

/** The rides have a programme of their own, at the same path. */
inviteRoutes.post(`/${rideInviteGet.path}`, customersOnly, async (context, next) => {
  const asked = askedBy(context);
  return asked.fields.is_from === 'go' ? context.json(rideReferralReply(asked)) : next();
});

serveCustomer(inviteRoutes, inviteGet, asked => {
  const code = `R${asked.account.id}`;
  const friends = friendsOf(asked);
  return {
    data: {
      headerImage: scenePicture(asked, 'cover', '🎁 💌 ✨', 'invite'),
      superText: say(['Better with friends', 'أحلى مع الأصدقاء'], asked),
      title: say(
        [`Get ${money(asked, REWARD)} for every friend`, `اربح ${money(asked, REWARD)} عن كل صديق`],
        asked,
      ),
      steps: [
        {
          type: 'referral',
          label: say(['Share your code', 'شارك رمزك'], asked),
          referralCode: code,
          shareMessage: say(
            [
              `Food, groceries and rides in one app. Sign up with my code ${code}.`,
              `طعام وبقالة ومشاوير في تطبيق واحد. سجّل برمزي ${code}.`,
            ],
            asked,
          ),
        },
        {
          type: 'invitees',
          label: say(['Your friends place their first order', 'يطلب أصدقاؤك طلبهم الأول'], asked),
          invitees: friends.map(({name, hasOrdered}) => ({
            name: say(name, asked),
            hasOrdered: hasOrdered || null,
            text: hasOrdered ? say(['Ordered', 'طلب'], asked) : say(['Signed up', 'سجّل'], asked),
          })),
        },
        {
          type: 'wallet',
          label: say(['You earn wallet credit', 'تكسب رصيداً في محفظتك'], asked),
          walletAmount: REWARD * friends.filter(({hasOrdered}) => hasOrdered).length,
        },
      ],
      onBoarding: pagesOf(asked).map((page, index) => ({
        image: bannerPicture(asked, {...page, shape: 'story', action: null, seed: 41 + index}),
      })),
    },
  };
});
