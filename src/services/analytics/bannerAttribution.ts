/** One banner that the customer saw or tapped. The fields tell where it stood and what paid for it. */
export type BannerInteraction = {
  banner_id?: number | string;
  item_id?: number | string;
  banner_name?: string;
  name?: string;
  platform_id?: number | string;
  placement?: string;
  screen?: string;
  interaction_type?: string;
  /** Set when it is kept: ISO text in UTC. */
  timestamp?: string;
  schedule_start_date?: string;
  schedule_end_date?: string;
  schedule_start_time?: string;
  schedule_end_time?: string;
  relevant?: unknown;
  priority?: unknown;
} & Record<string, unknown>;

type Rule = 'filled' | 'present';

/** The descriptive fields in the order of the report. 0 counts as present, but not as filled. */
const FIELDS: [name: string, rule: Rule][] = [
  ['banner_type', 'filled'],
  ['stable_banner_id', 'filled'],
  ['cost', 'present'],
  ['campaign_id', 'present'],
  ['campaign_name', 'filled'],
  ['platform_id', 'filled'],
  ['service_type', 'filled'],
  ['schedule_id', 'filled'],
  ['vendor_id', 'filled'],
  ['product_id', 'filled'],
  ['banner_sort', 'present'],
  ['segment_id', 'present'],
  ['segment_name', 'filled'],
  ['campaign_target', 'filled'],
  ['vendor_cost', 'present'],
  ['active_schedule_id', 'filled'],
];

const passes = (rule: Rule, value: unknown) =>
  rule === 'filled' ? Boolean(value) : value !== null && value !== undefined;

/** A banner in the shape that order events carry. */
export function mapBannerToSchema(banner: BannerInteraction, type = banner.interaction_type) {
  const name = banner.banner_name || banner.name;
  const described = FIELDS.filter(([field, rule]) => passes(rule, banner[field]));
  return {
    banner_id: banner.banner_id || banner.item_id || '',
    ...(name && {banner_name: name}),
    ...Object.fromEntries(described.map(([field]) => [field, banner[field]])),
    ...(banner.schedule_start_date && {
      schedule: [
        {
          start_date: banner.schedule_start_date,
          end_date: banner.schedule_end_date,
          start_time: banner.schedule_start_time,
          end_time: banner.schedule_end_time,
        },
      ],
    }),
    ...(banner.placement && {placement: banner.placement}),
    ...(banner.screen && {screen: banner.screen}),
    interaction_type: type === 'banner_click' ? 'clicked' : 'viewed',
    ...('relevant' in banner && {relevant: Boolean(banner.relevant)}),
    ...(typeof banner.priority === 'number' && {priority: banner.priority}),
    ...(banner.timestamp && {timestamp: banner.timestamp}),
  };
}

/** The banners that may have led to an order in this vertical; nothing without any. */
export function attributeOrder(interactions: BannerInteraction[], platformId: unknown) {
  const banners = interactions.filter(banner => banner.platform_id === platformId);
  if (banners.length === 0) {
    return undefined;
  }
  const isOf = (type: string) => (banner: BannerInteraction) => banner.interaction_type === type;
  const lastViewed = banners.filter(isOf('banner_view')).at(-1);
  return {
    type: banners.some(isOf('banner_click')) ? 'banner_click' : 'banner_view',
    banners: banners.map(banner => mapBannerToSchema(banner)),
    last_viewed_banner: lastViewed ? mapBannerToSchema(lastViewed, 'banner_view') : null,
  };
}

const COPIED_FIELDS = [
  'banner_id',
  'banner_name',
  ...FIELDS.map(([field]) => field),
  'schedule_start_date',
  'schedule_end_date',
  'schedule_start_time',
  'schedule_end_time',
  'relevant',
  'priority',
];

/** What is recorded and kept of a banner: its place, and those fields that orders are attributed by. */
export function getBannerAttributes(
  banner: Record<string, unknown>,
  screen: string,
  interaction_type: 'banner_click' | 'banner_view',
  placement?: string,
): BannerInteraction {
  const copied = COPIED_FIELDS.filter(field => passes('present', banner[field]));
  return {
    ...Object.fromEntries(copied.map(field => [field, banner[field]])),
    screen,
    interaction_type,
    ...(placement && {placement}),
  };
}
