// The customer's own part of the landing: hearts and the pages of the reward pager.
import {PlatformType} from '@/constants/enumerations';
import type {customerLanding} from '@/records/home';
import type {Sent} from '@/records/shape';
import type {Asked} from '@dev-backend/asked';
import {ordersOf} from '@dev-backend/orders/orders';
import {favouritesOf} from '@dev-backend/town/favourites';
import {bannerPicture, picture, scenePicture} from '@dev-backend/town/pictures';
import {recordsOf} from '@dev-backend/world';

type Landing = Sent<typeof customerLanding>;

/** Laid over what a customer is sent: `{"widgets": {"widgets_order": ["draw"]}}`. */
const widgetsIn = recordsOf('widgets', (): Landing => ({}));

/** Rows of brands and of vendors. */
const ROWS_WITH_HEARTS = [4, '11'];
const STEPS = 4;

const sayer = (asked: Asked) => (english: string, arabic: string) =>
  [english, arabic][asked.language] ?? english;

// TODO(challenge): the whole challenge, and the routes that claim its gift.
function challenge(asked: Asked, orders: number): Landing['gift_info'] {
  const say = sayer(asked);
  const active_bars = orders === 0 ? 0 : ((orders - 1) % STEPS) + 1;
  return {
    id: 1,
    bar_count: STEPS,
    supported_platforms: [PlatformType.RESTAURANT, PlatformType.MARKET, PlatformType.GROCERY],
    active_bars,
    can_claim: active_bars === STEPS,
    minimum_order_value: 50,
    include_takeaway: false,
    alerts: {
      cart_progress: {
        description: say('Add QAR ### to get closer to your gift', 'أضف ### ر.ق لتقترب من هديتك'),
        description_completed: say('This order counts for your gift', 'هذا الطلب يقرّبك من هديتك'),
        image: picture(asked.origin, 'icon', '🎁'),
      },
    },
  };
}

function draws(asked: Asked, orders: number): Landing['draw_info'] {
  const say = sayer(asked);
  const [weekly, monthly] = [Math.ceil(orders / 20), Math.ceil(orders / 5)];
  return {
    widget_title: say('Your draw tickets', 'تذاكرك في السحب'),
    no_tickets_widget: {
      title: say('Order and win QAR 10,000', 'اطلب واربح\n10,000 ر.ق'),
      image: bannerPicture(asked, {shape: 'strip', motif: '🎟️ 🏆', seed: 2}),
    },
    info: {
      count: weekly + monthly,
      draws: [
        {ticketsCount: weekly, icon: picture(asked.origin, 'icon', '🎟️')},
        {ticketsCount: String(monthly), icon: picture(asked.origin, 'icon', '🏆')},
      ],
    },
  };
}

export function ownLanding(asked: Asked): Landing {
  const {account, world, origin} = asked;
  if (!account) {
    return {favorite: null, gift_info: null, draw_info: null, widgets_order: null};
  }
  const say = sayer(asked);
  const orders = ordersOf(world, account.id).length;
  const pearls = account.pearls?.available;
  return {
    favorite: {show_in: ROWS_WITH_HEARTS, vendors: favouritesOf(asked).vendors.map(String)},
    widgets_order: ['challenge', 'pearl', 'stamps', 'draw'],
    gift_info: challenge(asked, orders),
    draw_info: draws(asked, orders),
    stamps_info: {
      title: say('Coffee stamps', 'طوابع القهوة'),
      subtitle: say('Collect stamps for a free drink', 'اجمع الطوابع لمشروب مجاني'),
      icon: picture(origin, 'icon', '☕'),
      ready_to_claim: 0,
    },
    loyalty_info:
      pearls === undefined
        ? null
        : {
            widget: {
              title: {text: say('Treat yourself with pearls', 'دلّل نفسك بلآلئك')},
              subtitle: say(`${pearls} pearls`, `${pearls} لؤلؤة`),
              end_text: say('New rewards this week', 'مكافآت جديدة هذا الأسبوع'),
              icons: ['🎧', '🍰'].map((motif, seed) => scenePicture(asked, 'square', motif, seed)),
            },
          },
    influencer_image: null,
    ...widgetsIn(world),
  };
}
