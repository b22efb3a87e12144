// The sections that filter the main list.

import {picture, scenePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import {ChipId, FilterId, SectionKind, Slug} from '@/constants/listing';

import {cuisinesOf, Group, RATING_CHIP, SortOrder} from './filters';
import type {Scene, SectionMaker} from './scene';

const ON_THE_RAIL = 9;

function cuisineItems(scene: Scene) {
  const cuisines = cuisinesOf(scene);
  // One cuisine is no choice.
  return (cuisines.length > 1 ? cuisines : []).map((cuisine, index) => ({
    ...cuisine,
    name_english: cuisine.name,
    image_v2: cuisine.image,
    show_as_filter: index < ON_THE_RAIL,
  }));
}

export const cuisineRail: SectionMaker = scene => ({
  items_type: SectionKind.CUISINES,
  category_slug: 'cuisines',
  items: cuisineItems(scene).slice(0, ON_THE_RAIL),
});

export const sortRow: SectionMaker = scene => {
  const chip = (id: number, label: Words, prefixIconEnabled = false) => ({
    id,
    label: say(label, scene),
    prefixIconEnabled,
  });
  const filters = [
    {
      ...chip(ChipId.SORT, ['Sort by', 'الترتيب'], true),
      items_type: 'radio',
      items: [
        {id: SortOrder.RECOMMENDED, text: say(['Recommended', 'المقترحة'], scene)},
        {id: SortOrder.RATING, text: say(['Highest rated', 'الأعلى تقييماً'], scene)},
        {id: SortOrder.FASTEST, text: say(['Fastest delivery', 'الأسرع توصيلاً'], scene)},
        {id: SortOrder.NEAREST, text: say(['Nearest', 'الأقرب'], scene)},
      ],
    },
    chip(ChipId.OFFERS, ['Offers', 'العروض'], true),
    chip(ChipId.PRO, ['Pro', 'برو'], true),
    {
      ...chip(RATING_CHIP, ['Rating', 'التقييم'], true),
      icon: picture(scene.origin, 'icon', '⭐'),
      items_type: 'pill',
      items: [40, 43, 45, 48].map(id => ({id, text: `${(id / 10).toFixed(1)}+`})),
    },
    {...chip(ChipId.TAKE_AWAY, ['Pick-up', 'استلام']), is_enabled: true},
    chip(ChipId.FAST_DELIVERY, ['Under 30 min', 'أقل من 30 دقيقة']),
    {
      ...chip(ChipId.FREE_DELIVERY, ['Free delivery', 'توصيل مجاني']),
      id: `${ChipId.FREE_DELIVERY}`,
    },
  ];
  return {
    items_type: SectionKind.SORT,
    category_slug: Slug.SORT,
    items: [{filters}, {cuisines: cuisineItems(scene)}, {sliderLabels: ['15', '30', '45', '60']}],
  };
};

type Tile = [id: number, name: Words, motif: string, slug?: Slug];

const TILES: Tile[] = [
  [Group.OFFERS, ['Offers', 'العروض'], '🏷️'],
  [FilterId.FREE_DELIVERY, ['Free delivery', 'توصيل مجاني'], '🛵', Slug.FREE_DELIVERY],
  [Group.TOP_RATED, ['Top rated', 'الأعلى تقييماً'], '🏆'],
  [FilterId.OUT_OF_ZONE, ['Beyond your area', 'خارج منطقتك'], '🗺️', Slug.OUT_OF_ZONE],
  [Group.NEW, ['New here', 'جديد لدينا'], '✨'],
];
const PILLS: Tile[] = [
  [Group.NEARBY, ['Near you', 'بالقرب منك'], '📍'],
  [Group.BUDGET, ['Small orders', 'طلبات صغيرة'], '🪙'],
  [Group.FAST, ['In a hurry', 'على عجل'], '⚡'],
  [Group.PRO, ['With Pro', 'مع برو'], '👑'],
];

const tileRow =
  (Filter_id: number, DesignType: number, tiles: Tile[]): SectionMaker =>
  scene => ({
    items_type: SectionKind.FILTER_TILES,
    category_slug: 'filters',
    Filter_id,
    items: tiles.map(([id, name, motif, slug]) => ({
      id,
      name: say(name, scene),
      category_slug: slug ?? `group-${id}`,
      category_img:
        DesignType === 1
          ? scenePicture(scene, 'square', motif, id)
          : picture(scene.origin, 'icon', motif),
      bg_color: '#FFFFFF',
      txt_color: '#1C1C1C',
      DesignType,
    })),
  });

export const filterTiles = tileRow(1, 1, TILES);
export const filterPills = tileRow(2, 2, PILLS);
