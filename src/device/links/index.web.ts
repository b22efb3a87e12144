import {isRTL} from '../direction';
import {showSystemAlert} from '../systemAlert';
import {isKnownAddress} from './schemes';
import type {Links} from './types';

/** What a browser can pass on; other schemes belong to apps of a phone. */
const PASSED_ON = /^(https?|tel|mailto|sms):/i;

export const {canOpenOutside, openOutside, share}: Links = {
  canOpenOutside: async address => PASSED_ON.test(address),

  openOutside: async address => {
    if (!isKnownAddress(address) || !PASSED_ON.test(address)) {
      return false;
    }
    if (/^https?:/i.test(address)) {
      window.open(address, '_blank', 'noopener');
    } else {
      window.location.assign(address);
    }
    return true;
  },

  share: async (text, title) => {
    if ('share' in navigator) {
      return navigator.share({text, title}).then(
        () => true,
        () => false,
      );
    }
    await window.navigator.clipboard.writeText(text);
    showSystemAlert({title: isRTL() ? 'تم النسخ' : 'Copied', message: text, cancellable: true});
    return true;
  },
};
