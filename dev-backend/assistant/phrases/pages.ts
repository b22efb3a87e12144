import {type Phrase, type Question, reply} from '@dev-backend/assistant/phrase';
import {say, type Words} from '@dev-backend/words';

const site = ({origin, world, language}: Question, page: string) =>
  `${origin}/w/${world.name}/site/${language ? 'ar' : 'en'}/${page}`;

const STYLE = `
  .sheet{padding:16px;border-radius:20px;background:#fff;color:#1c1028;font-size:15px;line-height:22px}
  .sheet h3{margin:0 0 12px;font-size:18px}
  .sheet [data-onclick]{display:flex;justify-content:space-between;padding:12px 0;border-top:1px solid #ebe6f1}
  .sheet [data-onclick]::after{content:"›";color:#7c1cda}
  [dir=rtl] .sheet [data-onclick]::after{content:"‹"}
`;

/** What a page of the assistant can do, one line each. */
const LINES: [words: Words, onClick: (question: Question) => string | object][] = [
  [['My basket', 'سلتي'], () => ({navigation: 'Common', screen: 'Cart'})],
  [['Find a hotel', 'ابحث عن فندق'], () => ({navigation: 'Common', screen: 'HotelList'})],
  [
    ['Rate my last order', 'قيّم طلبي الأخير'],
    () => ({navigation: 'Common', params: {show_rating: true}}),
  ],
  [['About us', 'من نحن'], question => site(question, 'about-us')],
  [['Call customer care', 'اتصل بخدمة العملاء'], () => 'tel:+97455000000'],
];

const quoted = (wish: string | object) =>
  (typeof wish === 'string' ? wish : JSON.stringify(wish)).replaceAll('"', '&quot;');

/** The last line comes late, as pages that load something have it. */
function helpSheet(question: Question): string {
  const lines = LINES.map(
    ([words, wish]) =>
      `<div class="font-abc" data-onclick="${quoted(wish(question))}">${say(words, question)}</div>`,
  );
  return `<style>${STYLE}</style>
    <div class="sheet">
      <h3 class="font-aeonik">${say(['Quick help', 'مساعدة سريعة'], question)}</h3>
      ${lines.join('')}
    </div>
    <script>
      setTimeout(() => {
        const line = document.querySelector('[data-onclick]').cloneNode();
        line.textContent = '${say(['Basket again', 'السلة مرة أخرى'], question)}';
        document.querySelector('.sheet').append(line);
      }, 200);
    </script>`;
}

const RULES: Words[] = [
  ['Free until the shop begins to prepare the order', 'مجاناً قبل أن يبدأ المتجر بالتحضير'],
  ['Half of the price while the rider is on the way', 'نصف السعر والمندوب في الطريق'],
  ['A missing item is paid back the same day', 'يُرد ثمن المنتج الناقص في اليوم نفسه'],
];

export const pages: Phrase[] = [
  {
    asks: /\bquick help\b|مساعدة سريعة/i,
    example: ['quick help (a page with buttons)', 'مساعدة سريعة (صفحة بأزرار)'],
    isTrial: true,
    answer: question => ({
      cards: [{component_type: 'html', data: {html: helpSheet(question)}}],
      ...reply('This is what is asked for most.', 'هذا أكثر ما يُطلب.')(question),
    }),
  },
  {
    asks: /\babout (you|us|the app)\b|من أنتم/i,
    example: ['about us (a web page)', 'من أنتم (صفحة ويب)'],
    isTrial: true,
    answer: question => ({
      cards: [{component_type: 'webview', data: {url: site(question, 'about-us')}}],
      ...reply('Our story in short.', 'قصتنا باختصار.')(question),
    }),
  },
  {
    asks: /\bcancel(ling|lation)?\b.*\brules\b|قواعد الإلغاء/i,
    example: ['cancellation rules (a text with markup)', 'قواعد الإلغاء (نص منسّق)'],
    isTrial: true,
    answer: question => ({
      text: `<p>${say(['You can cancel <b>any order</b>:', 'يمكنك إلغاء <b>أي طلب</b>:'], question)}</p><ul>${RULES.map(
        rule => `<li>${say(rule, question)}</li>`,
      ).join('')}</ul><p><a href="${site(question, 'terms-conditions')}">${say(
        ['All terms', 'كل الشروط'],
        question,
      )}</a></p>`,
    }),
  },
];
