import {PRIMARY} from '@/constants/palette';

type Banner = {title: string; text: string; onOpen?: () => void};

const SHOWN_MS = 6000;
const CARD = `position:fixed;z-index:2147483647;inset-block-start:12px;inset-inline:0;margin:auto;
  display:flex;gap:12px;align-items:center;box-sizing:border-box;width:min(366px,calc(100vw - 24px));
  padding:12px 16px;border:0;border-radius:20px;background:#ffffffee;backdrop-filter:blur(20px);
  color:#172032;box-shadow:0 8px 32px #0003;font:14px/1.35 AeonikArabic-Regular,sans-serif;
  text-align:start;cursor:pointer`;
const MARK = `flex:none;width:36px;height:36px;border-radius:10px;background:${PRIMARY};color:#fff;
  font:20px/36px AeonikArabic-Bold,sans-serif;text-align:center`;

const shown = new Map<string, HTMLElement>();

function line(text: string, style: string) {
  const created = document.createElement('span');
  created.style.cssText = `display:block;overflow:hidden;text-overflow:ellipsis;${style}`;
  created.textContent = text;
  created.dir = 'auto';
  return created;
}

export function removeBanner(id: string) {
  shown.get(id)?.remove();
  shown.delete(id);
}

export const removeAllBanners = () => [...shown.keys()].forEach(removeBanner);

/** A page has no tray for notices: they stand at its top for a while, as a phone lets them drop in. */
export function showBanner(id: string, {title, text, onOpen}: Banner) {
  removeAllBanners();
  const card = document.createElement('button');
  card.style.cssText = CARD;
  const words = line('', 'flex:1;min-width:0');
  words.append(
    line(title, 'white-space:nowrap;font-family:AeonikArabic-Bold,sans-serif'),
    line(text, 'max-height:2.7em'),
  );
  const mark = line('M', MARK);
  mark.ariaHidden = 'true';
  card.append(mark, words);
  card.addEventListener('click', () => {
    removeBanner(id);
    onOpen?.();
  });
  shown.set(id, card);
  document.body.append(card);
  card.animate([{transform: 'translateY(-150%)'}, {transform: 'none'}], {
    duration: 350,
    easing: 'cubic-bezier(.2,.9,.3,1)',
  });
  setTimeout(() => shown.get(id) === card && removeBanner(id), SHOWN_MS);
}
