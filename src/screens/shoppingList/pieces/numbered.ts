import {isRTL} from '@/device/direction';
import {RIGHT_TO_LEFT_MARK} from '@/i18n/bidi';

/** "3.", which in Arabic reads from the right also when it stands alone or before a Latin word. */
export const numbered = (position: number) => `${isRTL() ? RIGHT_TO_LEFT_MARK : ''}${position}.`;
