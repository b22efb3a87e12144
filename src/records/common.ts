import {
  type AnyShape,
  boolean,
  colour,
  converted,
  either,
  flag,
  id,
  isRecord,
  needed,
  number,
  opaque,
  orElse,
  type Read,
  record,
  text,
  truthy,
  untouched,
} from './shape';

/** A yes or no that the back end writes as a number. */
export type Flag = 0 | 1;

/** The body of a failed request. */
export type Refusal = {
  message_en: string;
  message_ar: string;
  message: string;
  errorCode?: string;
  status: number;
};

/** Opaque to the app: it sends the record back as it came. */
export type Params = Record<string, unknown>;

/** A text that is shown as it is, so that an absent one may read as empty. */
export const shownText = orElse(text, '');

/** The reply of a route that only says that it is done. */
export const done = record({message_en: text, message: text});

/** A yes, or nothing: `needed`, it makes any "no" a failure. */
export const yes = converted(truthy, isYes => isYes || undefined);

/** The reply of a route whose answer says nothing: anything but a "no" counts, also an empty body. */
export const unread = converted(orElse(untouched, true), found =>
  truthy.read(found) ? (done.read(found) ?? {}) : undefined,
);

/**
 * An answer whose list, or record of lists, may be left out, which then has no entries. One that has
 * words in its place is a failure, and they say why.
 */
export const listing = <Fields extends Record<string, AnyShape>>(
  name: keyof Fields & string,
  fields: Fields,
) =>
  converted(record(fields), (found, sent) => {
    const {[name]: entries, message_en, message} = sent as Record<string, unknown>;
    const isRead = isRecord(entries) && isRecord((found as Record<string, unknown>)[name]);
    return isRead || Array.isArray(entries) || !(entries || message_en || message)
      ? found
      : undefined;
  });

export const latLng = record({lat: needed(number), lng: needed(number)});
export type LatLng = Read<typeof latLng>;

/** A map throws at a place that is not on the earth, such as a latitude that was typed without its point. */
const degrees = (most: number) =>
  converted(number, found => (Math.abs(found) <= most ? found : undefined));
export const latitude = degrees(90);
export const longitude = degrees(180);

export const point = record({latitude: needed(latitude), longitude: needed(longitude)});
export type Point = Read<typeof point>;

/** A pause. One of a few milliseconds was meant in seconds, and would keep a phone busy with nothing else. */
export const pauseMs = converted(number, found => (found >= 100 ? found : undefined));

/** An id that travels back as it came; 0 names nothing. */
export const idOrNone = converted(id, found => (truthy.read(found) ? found : undefined));

/** What a vendor's page is opened with; products, banners and tiles carry it too. */
export const vendorRef = record({
  vendor_id: number,
  /** A `PlatformType`. */
  platform_id: number,
  /** A `VendorDesign`. */
  DesignType: number,
  infinite_scroll_disabled: boolean,
  vendor_has_filters: truthy,
  /** 2 opens the vendor's landing page. */
  enable_info: either(number, flag),
  treasureId: idOrNone,
  category_id: number,
  vendor_params: opaque,
  menu_params: opaque,
  zone_id: id,
  zone_name: text,
  location_name: text,
  location: text,
  cluster: text,
});
export type VendorRef = Read<typeof vendorRef> & {vendor_id: number};

export const tag = record({
  text: shownText,
  bg_color: colour,
  text_color: colour,
  /** Such as "pro_discount", "treasure", "stamps" or "discount"; events have their own. */
  type: text,
  icon: text,
  /** "badge": it lies on the picture. */
  design: text,
  title: text,
});
export type Tag = Read<typeof tag>;

export const badge = record({
  label: needed(text),
  bgColor: colour,
  textColor: colour,
  borderColor: colour,
});
export type Badge = Read<typeof badge>;

export const card = record({title: shownText, description: shownText, image: text});
export type Card = Read<typeof card>;

export const question = record({
  title: shownText,
  description: shownText,
  confirmText: shownText,
  cancelText: shownText,
});
export type Question = Read<typeof question>;

/** `content` is HTML. */
export const terms = record({title: shownText, content: shownText});
export type Terms = Read<typeof terms>;

export const fact = record({label: shownText, value: shownText});
export type Fact = Read<typeof fact>;

/** What a list shows when it has no entries. */
export const empty = record({
  image: text,
  title: text,
  message: text,
  show_primary_btn: boolean,
  primary_btn_text: text,
  show_secondary_btn: boolean,
  secondary_btn_text: text,
});
export type Empty = Read<typeof empty>;

export const infoSheet = record({
  headerImage: text,
  title: shownText,
  /** HTML. */
  description: shownText,
  button: record({text: shownText, navigationPlatformID: number}),
});
export type InfoSheet = Read<typeof infoSheet>;

/** What a banner, tile, button or notice opens. */
export const target = record({
  ...vendorRef.fields,
  /** A `ServiceType`. */
  service_type: number,
  /** 0 switches the service off, and anything else on. */
  service_status: converted(truthy, (isOn): Flag => (isOn ? 1 : 0)),
  navigateTo: text,
  filter_id: number,
  story_id: converted(idOrNone, String),
  program_id: number,
  has_already_joined: boolean,
  /** 13 opens `info`. */
  type: number,
  info: infoSheet,
  image: text,
  banner_id: number,
  item_id: number,
  banner_name: text,
});
export type Target = Read<typeof target>;
