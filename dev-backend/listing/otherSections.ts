// Stories, videos, and the sections that only hold the place of another feature's card.

import {vendorRef} from '@dev-backend/shops/records';
import {
  bannerPicture,
  clip,
  scenePicture,
  tilePicture,
  vendorLogo,
} from '@dev-backend/town/pictures';
import {storiesViewedBy, storyIdOf} from '@dev-backend/town/storyViews';
import {say, type Words} from '@dev-backend/words';

import {SectionKind} from '@/constants/listing';

import type {SectionMaker} from './scene';
import {reelQuery} from './vendorSections';

export const stories: SectionMaker = scene => ({
  items_type: SectionKind.STARS_STORIES,
  category_slug: 'stories',
  Header: say(['Stories', 'القصص'], scene),
  title: 'stories',
  items: scene.vendors.slice(0, 8).map((vendor, index) => ({
    ...vendorRef(vendor, scene),
    vendorId: vendor.id,
    vendorName: say(vendor.name, scene),
    vendorImage: vendorLogo(scene, vendor),
    story_date: say([`Today at ${index + 1}:15 pm`, `اليوم ${index + 1}:15 م`], scene),
    stories: Array.from({length: (index % 3) + 1}, (_, number) => ({
      storyId: storyIdOf(vendor.id, number),
      source: clip(scene, index + number).source,
      isViewed: index > 5 || storiesViewedBy(scene).includes(storyIdOf(vendor.id, number)),
    })),
  })),
});

const VIDEOS: Words[] = [
  ['How it is made', 'هكذا نحضّره'],
  ['A day in our kitchen', 'يوم في مطبخنا'],
  ['New this week', 'جديد هذا الأسبوع'],
];

export const videos: SectionMaker = scene => ({
  items_type: SectionKind.STARS_VIDEOS,
  category_slug: 'videos',
  Header: say(['Watch and order', 'شاهد واطلب'], scene),
  title: 'videos',
  items: scene.vendors.slice(8, 14).map((vendor, index) => ({
    ...vendorRef(vendor, scene),
    source: clip(scene, index).source,
    thumbnail: clip(scene, index).poster,
    vendor_name: say(vendor.name, scene),
    vendor_image: vendorLogo(scene, vendor),
    subtitle: say(VIDEOS[index % VIDEOS.length] ?? ['', ''], scene),
  })),
});

export const reels: SectionMaker = scene => ({
  items_type: SectionKind.REELS,
  category_slug: 'reels',
  id: 2,
  Header: say(['Worth a watch', 'يستحق المشاهدة'], scene),
  items: [reelQuery(scene)],
});

export const stampsOnboarding: SectionMaker = scene => ({
  items_type: SectionKind.COFFEE_ONBOARDING,
  category_slug: SectionKind.COFFEE_ONBOARDING,
  items: [
    {
      image: bannerPicture(scene, {
        shape: 'strip',
        title: ['Six cups, one free', 'ستة أكواب والسابع مجاناً'],
        action: ['How it works', 'اعرف المزيد'],
        motif: '☕ 🍪',
        seed: 'stamps',
      }),
      info: {
        image: tilePicture(scene, '☕ 🥐'),
        title: say(['Every cup brings a free one closer', 'كل كوب يقرّبك من كوب مجاني'], scene),
        description: say(
          [
            'Each drink earns a stamp at its café. Fill a card of six, and the next drink is on us.',
            'كل مشروب يمنحك ختماً في مقهاه. أكمل ستة أختام واحصل على مشروبك التالي مجاناً.',
          ],
          scene,
        ),
        action_text: say(['Find a café', 'ابحث عن مقهى'], scene),
      },
    },
  ],
});

type CardKind = SectionKind.ORDER_AGAIN | SectionKind.CHALLENGE | SectionKind.COFFEE_MAP;

export const cardSection =
  (items_type: CardKind, title: Words, description: Words, motif: string): SectionMaker =>
  scene => ({
    items_type,
    category_slug: items_type,
    Header: say(title, scene),
    items: [
      {
        title: say(title, scene),
        description: say(description, scene),
        image: scenePicture(scene, 'cover', motif, items_type),
      },
    ],
  });
