import {giftInfo} from './challenge';
import {pauseMs, shownText, target, vendorRef} from './common';
import {drawInfo} from './draws';
import {landingRow} from './homeRows';
import {ratedOrder, ratingFeedback} from './rating';
import {
  type AnyShape,
  boolean,
  colour,
  converted,
  either,
  list,
  needed,
  number,
  orElse,
  type Read,
  record,
  type Sent,
  type Shape,
  text,
} from './shape';

/** The back end sends a list of one as that one entry. */
const oneOrMany = <Entry extends AnyShape>(entry: Entry) =>
  orElse(
    either(
      list(entry),
      converted(entry, one => [one]),
    ) as Shape<Read<Entry>[], Sent<Entry>[] | Sent<Entry>>,
    [],
  );

export const heroBanner = record({...target.fields, textColor: colour, bgColor: colour});
export type HeroBanner = Read<typeof heroBanner>;

export const landingHeader = record({
  items: oneOrMany(heroBanner),
  /** "spring", or anything else for a timed turn. */
  type: text,
  /** Milliseconds of a timed turn, and between two turns. */
  duration: pauseMs,
  interval: pauseMs,
  auto_scroll_enabled: boolean,
  /** The picture that shows when the list is pulled down. */
  spinner: text,
});
export type LandingHeader = Read<typeof landingHeader>;

/** Both times are "YYYY-MM-DD HH:mm:ss" on the back end's clock. */
export const countdown = record({
  type: text,
  server_time: text,
  expiry: text,
  image: text,
  title: text,
});
export type Countdown = Read<typeof countdown>;

export const publicLanding = record({
  landing_header: landingHeader,
  landing_screen: oneOrMany(landingRow),
  ramadan_countdown: countdown,
});
export type PublicLanding = Read<typeof publicLanding>;

export const stampsInfo = record({
  title: shownText,
  subtitle: shownText,
  icon: text,
  ready_to_claim: number,
});

const words: Shape<string> = {
  presence: 'optional',
  read: value => (typeof value === 'string' ? value : undefined),
};
const widgetText = either(
  words,
  converted(record({text: words}), found => found.text),
);

export const pearlWidget = record({
  title: widgetText,
  subtitle: widgetText,
  end_text: widgetText,
  icons: list(text),
});

export const customerLanding = record({
  favorite: record({
    /** Types of the rows that show hearts. */
    show_in: orElse(list(number), []),
    /** The `ref_id` of each favourite. */
    vendors: orElse(list(text), []),
  }),
  gift_info: giftInfo,
  draw_info: drawInfo,
  stamps_info: stampsInfo,
  widgets_order: list(text),
  loyalty_info: record({widget: pearlWidget}),
  influencer_image: text,
});
export type CustomerLanding = Read<typeof customerLanding>;

/** An entry of "Order again". */
export const pastOrder = record({
  ...vendorRef.fields,
  order_id: needed(number),
  vendor_name: shownText,
  image: text,
  title: shownText,
  sub_title: shownText,
  reorder_btn_enabled: boolean,
});
export type PastOrder = Read<typeof pastOrder>;

/** The last order, while it waits for its rating. */
export const reviewFeature = record({
  enableOrderReview: boolean,
  vendorDetails: ratedOrder,
  feedback: orElse(list(ratingFeedback), []),
});
export type ReviewFeature = Read<typeof reviewFeature>;
