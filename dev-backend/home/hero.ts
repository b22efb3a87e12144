import type {Asked} from '@dev-backend/asked';
import {sceneOf} from '@dev-backend/listing/scene';
import {vendorRef} from '@dev-backend/shops/records';
import {leastMinutes, vendorsIn} from '@dev-backend/shops/town';
import {money} from '@dev-backend/town/money';
import {bannerColours, type BannerDesign, bannerPicture} from '@dev-backend/town/pictures';
import {arabicMinutes, say, type Words} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import {PlatformType, ServiceType} from '@/constants/enumerations';
import type {heroBanner, landingHeader} from '@/records/home';
import type {Sent} from '@/records/shape';

/** `{"hero": {"count": 1}}` shortens the carousel; the other fields go to the app as they are. */
const heroIn = recordsOf('hero', () => ({
  count: 5,
  type: 'timing',
  duration: 600,
  interval: 4000,
  auto_scroll_enabled: true,
}));

type Design = Pick<BannerDesign, 'line' | 'action' | 'motif'> & {title: Words};

function banner(asked: Asked, seed: number, design: Design, target: Sent<typeof heroBanner>) {
  const {ground, ink} = bannerColours(seed);
  return {
    banner_id: 900 + seed,
    banner_name: say(design.title, asked),
    image: bannerPicture(asked, {shape: 'hero', seed, ...design}),
    bgColor: ground,
    // The app knows dark text by this very value.
    textColor: /^#f/i.test(ink) ? '#FFFFFF' : '#000000',
    ...target,
  };
}

function banners(asked: Asked) {
  const kitchen = vendorsIn(asked.world)[1001];
  const minutes = leastMinutes(sceneOf(asked, PlatformType.GROCERY).vendors, asked.place);
  const delivery: Design = {
    title: ['Free delivery', 'توصيل مجاني'],
    line: [`On orders over ${money(asked, 80)}`, `للطلبات فوق ${money(asked, 80)}`],
    action: ['Learn more', 'اعرف المزيد'],
    motif: '🛵 🛍️ ✨',
  };
  const designs: [Design, Sent<typeof heroBanner>][] = [
    [
      {
        title: ['Dinner is sorted', 'عشاؤك علينا'],
        line: kitchen?.name,
        motif: kitchen?.kind.motif ?? '🍔 🍟 🥤',
      },
      kitchen ? vendorRef(kitchen, asked) : {},
    ],
    [
      {
        title: ['Fresh every day', 'طازج كل يوم'],
        line: minutes
          ? [`Groceries in ${minutes} minutes`, `بقالتك خلال ${arabicMinutes(minutes)}`]
          : undefined,
        action: ['Shop now', 'تسوّق الآن'],
        motif: '🥑 🍓 🥖',
      },
      {platform_id: String(PlatformType.GROCERY)},
    ],
    [
      delivery,
      {
        info: {
          headerImage: bannerPicture(asked, {...delivery, shape: 'wide', seed: 3, action: null}),
          title: say(['Free delivery all week', 'توصيل مجاني طوال الأسبوع'], asked),
          description: say(
            [
              `<p>Order for <b>${money(asked, 80)}</b> or more and the delivery is on us.</p><ul><li>All restaurants take part</li><li>No code is needed</li><li>As often as you like</li></ul>`,
              `<p>اطلب بقيمة <b>${money(asked, 80)}</b> أو أكثر والتوصيل علينا.</p><ul><li>يشمل جميع المطاعم</li><li>لا حاجة إلى رمز</li><li>بلا حد لعدد الطلبات</li></ul>`,
            ],
            asked,
          ),
          button: {
            text: say(['Browse restaurants', 'تصفح المطاعم'], asked),
            navigationPlatformID: PlatformType.RESTAURANT,
          },
        },
      },
    ],
    [
      {
        title: ["The chef's table", 'مائدة الشيف'],
        line: ['Fine dining at home', 'أطباق فاخرة في بيتك'],
        action: ['Discover', 'اكتشف'],
        motif: '🦞 🥩 🍋',
      },
      {platform_id: PlatformType.PRIME},
    ],
    [
      {
        title: ['A ride in minutes', 'مشوارك في دقائق'],
        line: ['Anywhere in town', 'إلى أي مكان في المدينة'],
        action: ['Book a ride', 'احجز مشواراً'],
        motif: '🚕 📍 🌴',
      },
      {service_type: ServiceType.RIDES, service_status: 1},
    ],
  ];
  return designs.map(([design, target], index) => banner(asked, index + 1, design, target));
}

export function heroHeader(asked: Asked): Sent<typeof landingHeader> {
  const {count, ...settings} = heroIn(asked.world);
  return {...settings, spinner: null, items: banners(asked).slice(0, count)};
}
