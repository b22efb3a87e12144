import type {Asked} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';

import type {Story, StoryPage} from '@/records/outside';

import {picture} from './pictures';

type Page = {
  emoji: string;
  title: Words;
  text: Words;
  colours: [ink: string, ground: string];
  button?: [text: Words, url: string];
  widget?: [name: string, question: Words, options: Words[]];
};

/** Stories whose id begins with "welcome" are shown to new customers. */
const STORIES: Record<string, Page[]> = {
  welcome: [
    {
      emoji: '👋 🛵 🧡',
      title: ['Good to have you here', 'سعداء بوجودك معنا'],
      text: [
        'Dinner, groceries, flowers and a ride home: all from one app.',
        'العشاء والبقالة والزهور ورحلة العودة إلى المنزل: كلها في تطبيق واحد.',
      ],
      colours: ['#3f1d0b', '#ffe3c2'],
    },
    {
      emoji: '🗺️ 📍 🏠',
      title: ['Tell us where the door is', 'أخبرنا أين الباب'],
      text: [
        'Save your address once, with the entrance on the map. Riders find you without a call.',
        'احفظ عنوانك مرة واحدة مع المدخل على الخريطة، فيجدك المندوب دون اتصال.',
      ],
      colours: ['#0f3d4c', '#d5f0f7'],
    },
    {
      emoji: '🍕 🥗 🍣',
      title: ['What shall we bring first?', 'ماذا نحضر لك أولاً؟'],
      text: ['Your answer shapes your home screen.', 'تساعدنا إجابتك في ترتيب شاشتك الرئيسية.'],
      colours: ['#4a1034', '#fbdcec'],
      widget: [
        'first_order',
        ['Pick one', 'اختر واحداً'],
        [
          ['Dinner', 'عشاء'],
          ['Groceries', 'بقالة'],
          ['Coffee', 'قهوة'],
        ],
      ],
    },
  ],
  coffee: [
    {
      emoji: '☕ 🥐 🍪',
      title: ['Eight cups, the ninth is free', 'ثمانية أكواب والتاسع مجاني'],
      text: [
        'Every coffee at a stamp café counts, also when you pick it up yourself.',
        'كل كوب من مقاهي الأختام يُحتسب، حتى عند الاستلام بنفسك.',
      ],
      colours: ['#3d2314', '#f1dfcf'],
      button: [['Find a café', 'ابحث عن مقهى'], 'kelvadi://open?platform_id=112'],
    },
  ],
  weekend: [
    {
      emoji: '🏖️ ⛵ 🐬',
      title: ['The sea is 28 degrees', 'حرارة البحر 28 درجة'],
      text: ['Two hours on a dhow, with lunch.', 'ساعتان على متن سنبوك مع الغداء.'],
      colours: ['#0b3b56', '#cdeafb'],
      button: [['See the boats', 'شاهد القوارب'], 'kelvadi://open?service_type=6'],
    },
  ],
};

export function stories(viewer: Pick<Asked, 'origin' | 'language'>): Story[] {
  return Object.entries(STORIES).map(([id, pages]) => ({
    id,
    pages: pages.map(({emoji, title, text, colours: [ink, ground], button, widget}): StoryPage => ({
      image: picture(viewer.origin, 'advert', emoji),
      title: say(title, viewer),
      text: say(text, viewer),
      ink,
      ground,
      ...(button && {button: {text: say(button[0], viewer), url: button[1]}}),
      ...(widget && {
        widget: {
          name: widget[0],
          question: say(widget[1], viewer),
          options: widget[2].map(option => say(option, viewer)),
        },
      }),
    })),
  }));
}
