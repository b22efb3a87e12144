import {Group} from '@dev-backend/listing/filters';
import {type Scene, sceneOf} from '@dev-backend/listing/scene';
import {vendorRef} from '@dev-backend/shops/records';
import {leastMinutes, vendorsIn} from '@dev-backend/shops/town';
import {bannerPicture, tilePicture} from '@dev-backend/town/pictures';
import {PLATFORMS} from '@dev-backend/town/platforms';
import {arabicMinutes, say, type Words} from '@dev-backend/words';

import {PlatformType, ServiceType} from '@/constants/enumerations';
import {FilterId} from '@/constants/listing';
import type {Target} from '@/records/common';
import type {platformTileItem} from '@/records/homeRows';
import type {Sent} from '@/records/shape';

type SentTile = Sent<typeof platformTileItem>;
type Tile = [name: Words, motif: string, opens: Target];

export const service = (service_type: ServiceType): Target => ({service_type, service_status: 1});
export const restaurants = (filter_id: number): Target => ({
  platform_id: PlatformType.RESTAURANT,
  filter_id,
});

export function shop(scene: Scene, id: number): Target {
  const vendor = vendorsIn(scene.world)[id];
  return vendor ? vendorRef(vendor, scene) : {};
}

const GROUNDS = ['#FFF1DB', '#E7F5E9', '#F6EBE1', '#EFEAFD', '#E3F1FB', '#FDE7E9', '#FFF8D6'];

const tilesOf = (scene: Scene, firstId: number, tiles: Tile[]): SentTile[] =>
  tiles.map(([name, motif, opens], index) => ({
    id: firstId + index,
    item_id: firstId + index,
    name: say(name, scene),
    image: tilePicture(scene, motif),
    bgColor: GROUNDS[index % GROUNDS.length],
    ...opens,
  }));

const SERVICES: Tile[] = [
  [['Rides', 'مشاوير'], '🚕', service(ServiceType.RIDES)],
  [['Parcels', 'طرود'], '📦', service(ServiceType.PICK_AND_DROP)],
  [['Buy for me', 'اشترِ لي'], '🛒', service(ServiceType.BUY_AND_DELIVER)],
  [['Laundry', 'غسيل'], '🧺', service(ServiceType.HOME_CLEANING)],
  [['Hotels', 'فنادق'], '🏨', service(ServiceType.HOTELS)],
  [['Flights', 'طيران'], '✈️', service(ServiceType.FLIGHTS)],
  [['Stays', 'إقامات'], '🏝️', service(ServiceType.HOSPITALITY)],
  [['Tickets', 'تذاكر'], '🎟️', service(ServiceType.EVENTS)],
  [['Boats', 'قوارب'], '⛵', service(ServiceType.BOATS)],
  [['Concierge', 'مساعدك'], '💬', service(ServiceType.WHATSAPP)],
  [['Tamween', 'تموين'], '🌾', service(ServiceType.TAMWEEN)],
];

/** Every vertical and every service, in two groups. */
export function apps(scene: Scene) {
  const minutes = leastMinutes(sceneOf(scene, PlatformType.GROCERY).vendors, scene.place);
  const badges: Record<number, SentTile['badge']> = {
    [PlatformType.GROCERY]: minutes
      ? {label: say([`${minutes} min`, arabicMinutes(minutes)], scene), bgColor: '#00A955'}
      : null,
    [PlatformType.PRIME]: {label: say(['New', 'جديد'], scene), bgColor: '#7C1CDA'},
  };
  const verticals = tilesOf(
    scene,
    100,
    PLATFORMS.map(({id, name, emoji}) => [name, emoji, {platform_id: id}]),
  ).map(tile => ({...tile, badge: badges[Number(tile.platform_id)] ?? null}));
  const services = tilesOf(scene, 200, SERVICES).map(tile => ({
    ...tile,
    service_type: String(tile.service_type),
    ...(tile.service_type === ServiceType.WHATSAPP && {
      number: '+97455000001',
      whatsapp_message: say(['Hello, I need a hand', 'مرحباً، أحتاج إلى مساعدة'], scene),
    }),
  }));
  return [{items: verticals}, {items: services}];
}

/** Six, so that the first two are large. */
export const picks = (scene: Scene) =>
  tilesOf(scene, 300, [
    [['Offers', 'العروض'], '🏷️', restaurants(Group.OFFERS)],
    [['Fresh', 'طازج'], '🥑 🍅 🥛', shop(scene, 5001)],
    [['Top rated', 'الأفضل'], '🏆', restaurants(Group.TOP_RATED)],
    [['Quick', 'الأسرع'], '⚡', restaurants(Group.FAST)],
    [['Nearby', 'الأقرب'], '📍', restaurants(Group.NEARBY)],
    [['No fee', 'بلا رسوم'], '🛵', restaurants(FilterId.FREE_DELIVERY)],
  ]);

const FACES = {
  large: {hSize: 'large', vSize: 'large', shape: 'wide'},
  medium: {hSize: 'medium', vSize: 'large', shape: 'wide'},
  small: {hSize: 'small', vSize: 'large', shape: 'square'},
  strip: {hSize: 'large', vSize: 'small', shape: 'band'},
} as const;

export type Offer = [title: Words, motif: string, opens: Target, line?: Words];

/** Tiles whose words are part of their picture. */
export function serviceTiles(
  scene: Scene,
  face: keyof typeof FACES,
  firstId: number,
  offers: Offer[],
): SentTile[] {
  const {shape, ...size} = FACES[face];
  const action =
    face === 'small' || face === 'strip' ? null : (['Have a look', 'اكتشف الآن'] as const);
  return offers.map(([title, motif, opens, line], index) => ({
    item_id: firstId + index,
    name: say(title, scene),
    image: bannerPicture(scene, {shape, title, line, action, motif, seed: firstId + index}),
    ...size,
    ...opens,
  }));
}
