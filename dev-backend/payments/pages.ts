import {html, raw} from 'hono/html';

import {money} from '@dev-backend/town/money';
import {say, type Words} from '@dev-backend/words';

import type {PagePayment} from './charge';

export type Payer = Pick<PagePayment, 'language'>;

const STYLE = `
  * { box-sizing: border-box }
  body { margin: 0; padding: 28px 20px; color: #12263a; background: #eef3f8; font: 16px/1.5 system-ui, "Noto Sans Arabic", sans-serif; text-align: center }
  main { max-width: 420px; margin: auto; padding: 28px 24px; border-radius: 20px; background: #fff; box-shadow: 0 8px 30px #12263a14 }
  header { margin-bottom: 20px; color: #0b6e75; font-weight: 700 }
  h1 { margin: 0; font-size: 32px }
  p { margin: 6px 0; color: #5b6b7c }
  form { display: grid; gap: 10px; margin-top: 28px }
  button { padding: 14px; border: 1px solid #d5dee8; border-radius: 12px; background: #fff; color: inherit; font: inherit; font-weight: 600; cursor: pointer }
  button[value=paid] { border: 0; background: #0b6e75; color: #fff }
  button[value=cancelled] { border: 0; color: #5b6b7c }
  small { display: block; margin-top: 20px; color: #5b6b7c }
`;

/** Long enough to read the outcome. */
const RESULT_SHOWN_MS = 700;

function bankPage(payer: Payer, content: unknown, script = '') {
  return html`<!doctype html>
    <html lang="${payer.language ? 'ar' : 'en'}" dir="${payer.language ? 'rtl' : 'ltr'}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${say(['Vudiv Bank', 'مصرف فوديف'], payer)}</title>
        <style>
          ${raw(STYLE)}
        </style>
      </head>
      <body>
        <main>
          <header>${say(['Vudiv Bank', 'مصرف فوديف'], payer)}</header>
          ${content}
        </main>
        <small
          >${say(['Test page: no real money moves.', 'صفحة تجريبية: لا تُخصم أموال حقيقية.'], payer)}</small
        >
        ${raw(`<script>${script}</script>`)}
      </body>
    </html>`;
}

export function choicePage(payment: PagePayment) {
  const {id, market, title, rest, label} = payment;
  return bankPage(
    payment,
    html`<p>${say(title, payment)}</p>
      <h1 dir="ltr">${money({market}, (rest / 100).toFixed(2))}</h1>
      <p dir="ltr">${label}</p>
      <form method="post" action="response.php?payment=${id}">
        <button name="outcome" value="paid">${say(['Pay', 'ادفع'], payment)}</button>
        <button name="outcome" value="refused">${say(['Refuse', 'ارفض'], payment)}</button>
        <button name="outcome" value="cancelled">${say(['Cancel', 'إلغاء'], payment)}</button>
      </form>`,
  );
}

/**
 * Posts 1 or 0, then follows the link. In a browser's frame it announces both instead, because the
 * app cannot watch a page of another origin (`src/device/webPage/types.ts`).
 */
export function resultPage(payer: Payer, words: Words, isPaid: boolean, link: string) {
  const script = `
    const [message, link] = ${JSON.stringify([isPaid ? '1' : '0', link]).replaceAll('<', '\\u003c')};
    const isFramed = window.parent !== window;
    const announce = news => window.parent.postMessage({address: location.href, ...news}, '*');
    isFramed ? announce({message}) : window.ReactNativeWebView?.postMessage(message);
    setTimeout(() => (isFramed ? announce({link}) : location.assign(link)), ${RESULT_SHOWN_MS});`;
  return bankPage(
    payer,
    html`<h1>${isPaid ? '✓' : '✕'}</h1>
      <p>${say(words, payer)}</p>`,
    script,
  );
}
