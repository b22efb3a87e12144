import {html, raw} from 'hono/html';

import type {LanguageId} from '@/constants/enumerations';

const STYLE = `
  :root { --ink: #1c1028; --soft: #6b6275; --brand: #7c1cda; --tint: #f4ecfd; --line: #ebe6f1 }
  * { box-sizing: border-box }
  body { margin: 0; color: var(--ink); background: #fff; font: 16px/1.6 "Readex Pro", system-ui, "Noto Sans Arabic", sans-serif }
  nav, footer { display: flex; gap: 20px; padding: 16px 24px; border-block: 1px solid var(--line); font-size: 14px }
  .framed nav, .framed footer { display: none }
  nav b { margin-inline-end: auto; color: var(--brand) }
  a { color: var(--brand); text-decoration: none }
  a[href^=tel] { white-space: nowrap }
  main { max-width: 680px; margin: auto; padding: 28px 24px 56px }
  h1 { margin: 0 0 12px; font-size: 28px; line-height: 1.25 }
  h2 { margin: 36px 0 8px; font-size: 19px }
  p, li { color: var(--soft); margin: 0 0 12px }
  img.cover { display: block; width: 100%; aspect-ratio: 2; object-fit: cover; border-radius: 20px; margin-bottom: 28px }
  ol, ul { padding-inline-start: 20px }
  .facts { display: grid; grid-template-columns: repeat(3, 1fr); gap: 10px; margin: 24px 0 }
  .facts div { background: var(--tint); border-radius: 16px; padding: 16px 8px; text-align: center; font-size: 13px; color: var(--soft) }
  .facts b { display: block; font-size: 22px; color: var(--brand) }
  form { display: grid; gap: 14px; background: var(--tint); border-radius: 20px; padding: 20px; margin-top: 28px }
  label { display: grid; gap: 6px; font-size: 14px; font-weight: 600 }
  input, select, button { font: inherit; border-radius: 12px; border: 1px solid var(--line); padding: 12px 14px; width: 100%; background: #fff; color: inherit }
  button { background: var(--brand); border: 0; color: #fff; font-weight: 600 }
`;

type Link = readonly [path: string, english: string, arabic: string];

const LINKS: Link[] = [
  ['about-us', 'About us', 'من نحن'],
  ['partner-with-us', 'Partners', 'الشركاء'],
  ['terms-conditions', 'Terms', 'الشروط'],
];

/**
 * A page of the operator's web site. On a phone the app hides `nav` and `footer`; in a browser it
 * cannot reach into the frame of another host, so there the page hides them itself.
 */
export function sitePage(language: LanguageId, title: string, content: unknown) {
  const links = LINKS.map(link => html`<a href="${link[0]}">${link[language + 1]}</a>`);
  return html`<!doctype html>
    <html lang="${language ? 'ar' : 'en'}" dir="${language ? 'rtl' : 'ltr'}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${raw(STYLE)}
        </style>
        <script>
          document.documentElement.classList.toggle('framed', self !== top);
        </script>
      </head>
      <body>
        <nav><b>Movaro</b>${links}</nav>
        <main>${content}</main>
        <footer>© 2026 Movaro, Vudiv City</footer>
      </body>
    </html>`;
}
