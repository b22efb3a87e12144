import {html} from 'hono/html';

import {picture} from '@dev-backend/town/pictures';

import type {LanguageId} from '@/constants/enumerations';

const STEPS = [
  [
    [
      'Order as you always do',
      'Every riyal that you spend on goods earns a pearl once the order has arrived. Fees, tips, discounts and donations do not count.',
    ],
    [
      'Climb five levels',
      'From Bronze to Diamond, each level brings more benefits. Spending pearls never lowers your level.',
    ],
    [
      'Treat yourself',
      'Turn pearls into gifts, vouchers of our partners and wallet credit, or give them to a good cause.',
    ],
    ['Use them in time', 'Pearls last for 90 days. Your history warns you before any expire.'],
  ],
  [
    [
      'اطلب كعادتك',
      'كل ريال تنفقه على المشتريات يمنحك لؤلؤة عند وصول الطلب. لا تُحتسب الرسوم والإكراميات والخصومات والتبرعات.',
    ],
    [
      'ارتقِ في خمسة مستويات',
      'من البرونزي إلى الألماسي، يمنحك كل مستوى مزايا أكثر. استبدال اللآلئ لا يخفّض مستواك.',
    ],
    ['دلّل نفسك', 'حوّل لآلئك إلى هدايا وقسائم من شركائنا ورصيد في المحفظة، أو تبرّع بها.'],
    ['استخدمها في وقتها', 'تبقى اللآلئ صالحة لمدة 90 يوماً، وينبّهك السجل قبل انتهاء صلاحيتها.'],
  ],
] as const;

/** "How it works" of the pearls club. */
export function pearlsPage(language: LanguageId, origin: string) {
  const title = language ? 'نادي اللآلئ' : 'The pearls club';
  return {
    title,
    content: html`<img class="cover" alt="" src="${picture(origin, 'cover', '🦪 ✨ 🎁')}" />
      <h1>${title}</h1>
      ${STEPS[language].map(
        ([heading, words]) =>
          html`<h2>${heading}</h2>
            <p>${words}</p>`,
      )}`,
  };
}
