const FONT = '-apple-system,BlinkMacSystemFont,"Segoe UI",Roboto,Helvetica,Arial,sans-serif';
export const LINK = '#007AFF';
/** Of each picture: the room for it is kept before it has come. */
export const PICTURE_HEIGHT = 160;
/** On both sides of the text, for the numbers of a long list. The page reaches so far beyond its card. */
export const PAGE_MARGIN = 12;
/** Between paragraphs, as `RichText` has it: by that the app knows how high the page is. */
const GAP = 6;

/** The letters of the Arabic block itself; a single one makes a text Arabic. */
export const containsArabic = (text?: string): boolean => /[\u0600-\u06FF]/.test(text ?? '');

type TextPage = {text: string; color?: string; rtl: boolean; hasCursor: boolean};

/** A text with markup as a page of its own. */
export function textPage({text, color = '#190C26', rtl, hasCursor}: TextPage): string {
  const direction = rtl ? 'rtl' : 'ltr';
  return `<!DOCTYPE html><html dir="${direction}" lang="${rtl ? 'ar' : 'en'}"><head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>
html{margin:0 ${PAGE_MARGIN}px}
body{margin:0;padding:0;font-family:${FONT};font-size:16px;line-height:24px;color:${color};background:transparent;overflow-wrap:break-word;text-align:${rtl ? 'right' : 'left'};direction:${direction}}
body *{max-width:100%;padding:0!important;border:0!important;font-size:inherit!important;line-height:inherit!important}
img{display:block;width:auto;height:${PICTURE_HEIGHT}px;object-fit:contain}
a{color:${LINK};text-decoration:underline}
a[style*=background]{padding:0 10px!important}
p,ul,ol,dl,li,dd,pre,table,blockquote,h1,h2,h3,h4,h5,h6{margin:0 0 ${GAP}px!important}
div{margin:0!important}
hr{margin:0 0 ${GAP - 1}px;border-top:1px solid!important}
ul,ol{padding-inline-start:18px!important}
table{width:100%}
.cursor{display:inline-block;color:${LINK};animation:blink 1s infinite}
@keyframes blink{0%,50%{opacity:1}51%,100%{opacity:0}}
</style></head><body>${text}${hasCursor ? '<span class="cursor">|</span>' : ''}</body></html>`;
}
