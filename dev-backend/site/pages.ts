import {html} from 'hono/html';

import {picture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {LanguageId} from '@/constants/enumerations';

import {pearlsPage} from './pearls';

type Content = ReturnType<typeof html>;
type Page = {title: string; content: Content};
type Draw = (language: LanguageId, origin: string) => Page;

const cover = (origin: string, emoji: string) =>
  html`<img class="cover" alt="" src="${picture(origin, 'cover', emoji)}" />`;

const aboutUs: Draw = (language, origin) =>
  language
    ? {
        title: 'من نحن',
        content: html`${cover(origin, '🛵 🌇 🌴')}
          <h1>كل ما في المدينة، حتى باب منزلك</h1>
          <p>
            بدأنا عام 2016 بثلاثة سائقين ومخبز واحد في المرفأ القديم. اليوم نوصل العشاء والبقالة
            والزهور والدواء، وننقلك إلى منزلك بعد السهرة.
          </p>
          <div class="facts">
            <div><b>300+</b>متجر ومطعم</div>
            <div><b>8</b>مناطق</div>
            <div><b>25 د</b>متوسط التوصيل</div>
          </div>
          <h2>ما نؤمن به</h2>
          <p>
            الوقت أثمن ما نوصله. لذلك نقول لك بصدق متى يصل طلبك، وندفع لسائقينا عن كل ساعة عمل لا عن
            كل طلب فقط.
          </p>
          <h2>تواصل معنا</h2>
          <p>
            برج المرفأ، الطابق 9، المرفأ القديم.
            <a href="tel:+97455000000" dir="ltr">+974 5500 0000</a>
          </p>`,
      }
    : {
        title: 'About us',
        content: html`${cover(origin, '🛵 🌇 🌴')}
          <h1>Everything in town, to your door</h1>
          <p>
            We began in 2016 with three riders and one bakery in the Old Harbour. Today we bring
            dinner, groceries, flowers and medicine, and take you home after a long evening.
          </p>
          <div class="facts">
            <div><b>300+</b>shops and kitchens</div>
            <div><b>8</b>districts</div>
            <div><b>25 min</b>usual delivery</div>
          </div>
          <h2>What we believe</h2>
          <p>
            Time is the most precious thing we deliver. So we tell you honestly when your order
            arrives, and pay our riders for every hour, not only for every order.
          </p>
          <h2>Talk to us</h2>
          <p>
            Harbour Tower, 9th floor, Old Harbour. <a href="tel:+97455000000">+974 5500 0000</a>
          </p>`,
      };

type Clause = readonly [title: string, text: string];

const TERMS: readonly [Clause[], Clause[]] = [
  [
    [
      '1. Your account',
      'One account belongs to one person and one phone number. Keep your codes to yourself: we never ask for them by phone.',
    ],
    [
      '2. Orders',
      'An order is a contract with the shop that prepares it. You can cancel free of charge until the shop has begun.',
    ],
    [
      '3. Prices',
      'You see the whole price, with delivery, before you pay. A price that changes afterwards is ours to bear, not yours.',
    ],
    [
      '4. Delivery',
      'Times are estimates. When an order is more than 30 minutes late, the delivery charge goes back into your wallet.',
    ],
    [
      '5. Refunds',
      'Missing or spoiled goods are refunded within a day. Tell us in the app, with a picture where it helps.',
    ],
    [
      '6. Your data',
      'Shops see your name and address only for the order they prepare. You can delete your account in the app at any time.',
    ],
  ],
  [
    [
      '1. حسابك',
      'الحساب لشخص واحد ورقم هاتف واحد. لا تشارك رموزك مع أحد، فنحن لا نطلبها أبداً عبر الهاتف.',
    ],
    [
      '2. الطلبات',
      'الطلب عقد بينك وبين المتجر الذي يحضّره. يمكنك إلغاؤه مجاناً حتى يبدأ المتجر بالتحضير.',
    ],
    [
      '3. الأسعار',
      'ترى السعر كاملاً مع التوصيل قبل الدفع. وإذا تغيّر السعر بعد ذلك فنحن من يتحمل الفرق.',
    ],
    ['4. التوصيل', 'الأوقات تقديرية. إذا تأخر الطلب أكثر من 30 دقيقة تعود رسوم التوصيل إلى محفظتك.'],
    [
      '5. استرداد المبالغ',
      'نعيد ثمن المنتجات الناقصة أو التالفة خلال يوم. أخبرنا عبر التطبيق مع صورة إن أمكن.',
    ],
    [
      '6. بياناتك',
      'لا ترى المتاجر اسمك وعنوانك إلا للطلب الذي تحضّره. ويمكنك حذف حسابك من التطبيق في أي وقت.',
    ],
  ],
];

const terms: Draw = language => {
  const title = say(['Terms and conditions', 'الشروط والأحكام'], {language});
  const since = say(['In force since 1 September 2026', 'سارية منذ 1 سبتمبر 2026'], {language});
  const clauses = TERMS[language].map(
    ([head, text]) =>
      html`<h2>${head}</h2>
        <p>${text}</p>`,
  );
  return {
    title,
    content: html`<h1>${title}</h1>
      <p>${since}</p>
      ${clauses}`,
  };
};

const partner: Draw = (language, origin) =>
  language
    ? {
        title: 'كن شريكاً لنا',
        content: html`${cover(origin, '🤝 🏪 📈')}
          <h1>متجرك في هاتف كل جار</h1>
          <p>بلا رسوم اشتراك. تدفع عن الطلبات التي تصلك فقط، وتستلم أرباحك كل أسبوع.</p>
          <ol>
            <li>أخبرنا عن متجرك.</li>
            <li>نصوّر منتجاتك ونرتب قائمتك.</li>
            <li>تستقبل أول طلب خلال عشرة أيام.</li>
          </ol>
          <form method="post">
            <label>اسم المتجر<input name="shop" required /></label>
            <label>رقم الهاتف<input name="phone" type="tel" required dir="ltr" /></label>
            <button>أرسل</button>
          </form>`,
      }
    : {
        title: 'Become a Partner',
        content: html`${cover(origin, '🤝 🏪 📈')}
          <h1>Your shop on every neighbour's phone</h1>
          <p>No monthly fee. You pay only for orders that reach you, and we pay you every week.</p>
          <ol>
            <li>Tell us about your shop.</li>
            <li>We photograph your products and arrange your menu.</li>
            <li>Your first order comes within ten days.</li>
          </ol>
          <form method="post">
            <label>Name of the shop<input name="shop" required /></label>
            <label>Phone number<input name="phone" type="tel" required /></label>
            <button>Send</button>
          </form>`,
      };

export const partnerThanks: Draw = language =>
  language
    ? {
        title: 'شكراً لك',
        content: html`<h1>شكراً لك!</h1>
          <p>سنتصل بك خلال يومي عمل.</p>`,
      }
    : {
        title: 'Thank you',
        content: html`<h1>Thank you!</h1>
          <p>We call you within two working days.</p>`,
      };

export const SITE_PAGES: Record<string, Draw> = {
  'about-us': aboutUs,
  'terms-conditions': terms,
  'partner-with-us': partner,
  pearls: pearlsPage,
};
