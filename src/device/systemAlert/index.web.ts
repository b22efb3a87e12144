import {answerBack} from '../backRequest/index.web';
import type {AlertButton, ShowSystemAlert} from './types';

const CARD = `border:0;border-radius:20px;padding:24px;width:min(270px,80vw);color:#172032;
  font-family:AeonikArabic-Regular,sans-serif;text-align:center;box-shadow:0 12px 40px #0003`;
const BUTTON = `flex:1;min-width:104px;padding:12px;border:0;border-radius:12px;cursor:pointer;
  font:inherit;font-family:AeonikArabic-Medium,sans-serif`;
const COLOURS = {
  default: 'background:#7C1CDA;color:#fff',
  cancel: 'background:#F3F6FB;color:#172032',
  destructive: 'background:#C83B00;color:#fff',
};

function element<Tag extends 'h2' | 'p' | 'div' | 'button'>(tag: Tag, style: string, text = '') {
  const created = document.createElement(tag);
  created.style.cssText = style;
  created.textContent = text;
  return created;
}

/** Browsers have no alert with own buttons, but a dialog that lies above everything. */
export const showSystemAlert: ShowSystemAlert = ({
  title,
  message,
  buttons = [{text: 'OK'}],
  cancellable = false,
}) => {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = CARD;
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', [title, message].filter(Boolean).join('. '));
  dialog.addEventListener('cancel', event => cancellable || event.preventDefault());
  const stopAnswering = answerBack(() => cancellable && dialog.close());
  dialog.addEventListener('close', () => {
    stopAnswering();
    dialog.remove();
  });
  dialog.addEventListener('click', event => {
    if (cancellable && event.target === dialog) {
      dialog.close();
    }
  });

  const row = element('div', 'display:flex;flex-wrap:wrap;gap:8px;margin-top:20px');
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
  if (title) {
    dialog.append(element('h2', 'margin:0;font:18px/1.3 AeonikArabic-Bold,sans-serif', title));
  }
  if (message) {
    dialog.append(element('p', 'margin:8px 0 0;font-size:15px;line-height:1.4', message));
  }
  dialog.append(row);
  document.body.append(dialog);
  dialog.showModal();
};
