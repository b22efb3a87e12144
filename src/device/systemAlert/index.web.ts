import {colors} from '@/constants/palette';
import {
  boxRound,
  coveredPress,
  guardSecondPress,
  guardUnread,
  notePress,
  watchCoveredPress,
} from '@/utils/secondPress';
import {SCREEN_WIDTH} from '@/utils/sizing';

import {answerBack} from '../backRequest/index.web';
import {isRTL} from '../direction';
import {answerWithEnter} from '../keys/index.web';
import type {AlertButton, ShowSystemAlert} from './types';

// The look of the kit's own alert, `components/feedback/AlertPopUp`.
const CARD = `border:0;border-radius:28px;padding:0;width:${Math.min(340, SCREEN_WIDTH - 48)}px;
  background:${colors.background};font-family:AeonikArabic-Regular,sans-serif;text-align:center`;
const PANEL = `display:flex;gap:8px;border-radius:24px;background:${colors.white}`;
const TITLE = `margin:0;font:16px/1.4 AeonikArabic-Bold,sans-serif;color:${colors.TextSelected}`;
const MESSAGE = `margin:0;font-size:14px;line-height:1.4;white-space:pre-line;
  color:${colors.TextUnselected}`;
// Buttons whose words do not fit side by side stand one above the other.
const BUTTON = `flex:1 0 40%;min-width:fit-content;min-height:48px;padding:0 16px;border:0;
  border-radius:24px;cursor:pointer;font:15px AeonikArabic-Medium,sans-serif`;
const COLOURS = {
  default: `background:${colors.primary};color:${colors.white}`,
  cancel: `background:${colors.secondary.button};color:${colors.TextSelected}`,
  destructive: `background:#C83B00;color:${colors.white}`,
};

function element<Tag extends 'h2' | 'p' | 'div' | 'button'>(tag: Tag, style: string, text = '') {
  const created = document.createElement(tag);
  created.style.cssText = style;
  created.textContent = text;
  return created;
}

/** The app's own cover lies below a dialog. */
function coverPress(dialog: HTMLDialogElement) {
  const cover = element('div', 'position:fixed');
  const follow = () => {
    const press = coveredPress();
    cover.hidden = !press;
    if (press) {
      for (const [measure, length] of Object.entries(boxRound(press))) {
        cover.style.setProperty(measure, `${length}px`);
      }
    }
  };
  dialog.append(cover);
  const stopFollowing = watchCoveredPress(follow);
  guardUnread();
  follow();
  return stopFollowing;
}

/** Browsers have no alert with own buttons, but a dialog that lies above everything. */
export const showSystemAlert: ShowSystemAlert = ({
  title,
  message,
  buttons = [{text: isRTL() ? 'حسناً' : 'OK'}],
  cancellable = false,
}) => {
  const words = [title, message].filter(Boolean).join('. ');
  // Two requests of a page often fail together, and for the same reason.
  const isTold = [...document.querySelectorAll('dialog')].some(open => open.ariaLabel === words);
  if (isTold && !buttons.some(({onPress}) => onPress)) {
    return;
  }
  const dialog = document.createElement('dialog');
  dialog.style.cssText = `${CARD};outline:0`;
  dialog.tabIndex = -1;
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', words);
  dialog.addEventListener('cancel', event => cancellable || event.preventDefault());
  const stopAnswering = answerBack(() => cancellable && dialog.close());
  dialog.addEventListener('pointerdown', ({pageX, pageY, timeStamp}) =>
    notePress(pageX, pageY, timeStamp),
  );
  dialog.addEventListener('close', () => {
    guardSecondPress();
    stopAnswering();
    dialog.remove();
  });
  dialog.addEventListener('click', event => {
    if (cancellable && event.target === dialog) {
      dialog.close();
    }
  });

  const row = element('div', `${PANEL};flex-wrap:wrap;padding:16px;margin-top:2px`);
  row.append(
    ...buttons.map(({text, style, onPress}: AlertButton) => {
      const button = element('button', `${BUTTON};${COLOURS[style ?? 'default']}`, text);
      button.addEventListener('click', () => {
        dialog.close();
        onPress?.();
      });
      return button;
    }),
  );
  const texts = element('div', `${PANEL};flex-direction:column;padding:24px 20px`);
  if (title) {
    texts.append(element('h2', TITLE, title));
  }
  if (message) {
    texts.append(element('p', MESSAGE, message));
  }
  dialog.append(texts, row);
  dialog.addEventListener('close', coverPress(dialog));
  document.body.append(dialog);
  dialog.showModal();
  // The first button would get the focus, and Enter might then delete something.
  dialog.focus();
  answerWithEnter(dialog, 'button');
};
