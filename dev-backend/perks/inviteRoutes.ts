import {Hono} from 'hono';

import {inviteGet} from '@/records/routes/invite';
import type {TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {ordersOf} from '@dev-backend/orders/orders';
import {serveCustomer} from '@dev-backend/serve';
import {say} from '@dev-backend/shops/page/details';
import {accountsIn} from '@dev-backend/town/accounts';
import {bannerPicture, scenePicture} from '@dev-backend/town/pictures';

export const inviteRoutes = new Hono<TownEnv>();

/** For each friend who has ordered. */
const REWARD = 15;

const EARLIER_FRIENDS = [
  {name: ['Salma Nasser', 'سلمى ناصر'], hasOrdered: true},
  {name: ['Yousef Karam', 'يوسف كرم'], hasOrdered: false},
  {name: ['Abdulrahman bin Khalid Al Mansoori', 'عبدالرحمن بن خالد المنصوري'], hasOrdered: true},
  {name: ['Dana Aziz', 'دانة عزيز'], hasOrdered: false},
  {name: ['Hamad Fares', 'حمد فارس'], hasOrdered: true},
];

const PAGES = [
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
    title: [`You get QAR ${REWARD}`, `تربح ${REWARD} ر.ق`],
    line: ['Straight into your wallet', 'في محفظتك مباشرة'],
    motif: '💰 🪙 ✨',
  },
] as const;

/** Who has registered with this customer's code; 102 has invited some before the world began. */
function friendsOf({world, account, language}: SignedIn) {
  const registered = Object.values(accountsIn(world))
    .filter(({invited_by}) => invited_by === account.id)
    .map(({id, first_name, last_name}) => ({
      name: `${first_name} ${last_name}`,
      hasOrdered: ordersOf(world, id).some(({started_at}) => started_at !== null),
    }));
  const earlier = account.id === 102 ? EARLIER_FRIENDS : [];
  return [...registered, ...earlier.map(friend => ({...friend, name: friend.name[language]}))];
}

serveCustomer(inviteRoutes, inviteGet, asked => {
  const code = `R${asked.account.id}`;
  const friends = friendsOf(asked);
  return {
    data: {
      headerImage: scenePicture(asked, 'cover', '🎁 💌 ✨', 'invite'),
      superText: say(asked, 'Better with friends', 'أحلى مع الأصدقاء'),
      title: say(asked, `Get QAR ${REWARD} for every friend`, `اربح ${REWARD} ر.ق عن كل صديق`),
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
            name,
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
      onBoarding: PAGES.map((page, index) => ({
        image: bannerPicture(asked, {...page, shape: 'story', action: null, seed: 41 + index}),
      })),
    },
  };
});
