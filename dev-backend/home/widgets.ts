// The customer's own part of the landing: hearts and the pages of the reward pager.

import type {Asked} from '@dev-backend/asked';
import {drawsRecord} from '@dev-backend/challenge/draws';
import {challengeRecord} from '@dev-backend/challenge/records';
import {spaced} from '@dev-backend/pearls/tiers';
import {favouritesOf} from '@dev-backend/town/favourites';
import {picture, scenePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import type {customerLanding} from '@/records/home';
import type {Sent} from '@/records/shape';

type Landing = Sent<typeof customerLanding>;

/** Laid over what a customer is sent: `{"widgets": {"widgets_order": ["draw"]}}`. */
const widgetsIn = recordsOf('widgets', (): Landing => ({}));

/** Rows of brands and of vendors. */
const ROWS_WITH_HEARTS = [4, '11'];

export function ownLanding(asked: Asked): Landing {
  const {account, world, origin} = asked;
  if (!account) {
    return {favorite: null, gift_info: null, draw_info: null, widgets_order: null};
  }
  const pearls = account.pearls?.available;
  return {
    favorite: {show_in: ROWS_WITH_HEARTS, vendors: favouritesOf(asked).vendors.map(String)},
    widgets_order: ['challenge', 'pearl', 'stamps', 'draw'],
    gift_info: challengeRecord({...asked, account}),
    draw_info: drawsRecord({...asked, account}),
    stamps_info: {
      title: say(['Coffee stamps', 'طوابع القهوة'], asked),
      subtitle: say(['Collect stamps for a free drink', 'اجمع الطوابع لمشروب مجاني'], asked),
      icon: picture(origin, 'icon', '☕'),
      ready_to_claim: 0,
    },
    loyalty_info:
      pearls === undefined
        ? null
        : {
            widget: {
              title: {text: say(['Treat yourself with pearls', 'دلّل نفسك بلآلئك'], asked)},
              subtitle: say([`${spaced(pearls)} pearls`, `${pearls} لؤلؤة`], asked),
              end_text: say(['New rewards this week', 'مكافآت جديدة هذا الأسبوع'], asked),
              icons: ['🎧', '🍰'].map((motif, seed) => scenePicture(asked, 'square', motif, seed)),
            },
          },
    influencer_image: null,
    ...widgetsIn(world),
  };
}
