import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {askedBy, customersOnly, type SignedIn} from '@dev-backend/guards';
import {serveCustomer} from '@dev-backend/serve';
import {say} from '@dev-backend/shops/page/details';
import {money} from '@dev-backend/town/money';
import {bannerPicture, scenePicture} from '@dev-backend/town/pictures';
import {rideReferralReply} from '@dev-backend/trips/referral';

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
      superText: say(asked, 'Better with friends', 'أحلى مع الأصدقاء'),
      title: say(
        asked,
        `Get ${money(asked, REWARD)} for every friend`,
        `اربح ${money(asked, REWARD)} عن كل صديق`,
      ),
      steps: [
        {
          type: 'referral',
          label: say(asked, 'Share your code', 'شارك رمزك'),
          referralCode: code,
          shareMessage: say(
            asked,
            `Food, groceries and rides in one app. Sign up with my code ${code}.`,
            `طعام وبقالة ومشاوير في تطبيق واحد. سجّل برمزي ${code}.`,
          ),
        },
        {
          type: 'invitees',
          label: say(asked, 'Your friends place their first order', 'يطلب أصدقاؤك طلبهم الأول'),
          invitees: friends.map(({name, hasOrdered}) => ({
            name: name[asked.language],
            hasOrdered: hasOrdered || null,
            text: hasOrdered ? say(asked, 'Ordered', 'طلب') : say(asked, 'Signed up', 'سجّل'),
          })),
        },
        {
          type: 'wallet',
          label: say(asked, 'You earn wallet credit', 'تكسب رصيداً في محفظتك'),
          walletAmount: REWARD * friends.filter(({hasOrdered}) => hasOrdered).length,
        },
      ],
      onBoarding: pagesOf(asked).map((page, index) => ({
        image: bannerPicture(asked, {...page, shape: 'story', action: null, seed: 41 + index}),
      })),
    },
  };
});
