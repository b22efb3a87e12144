import {isRTL} from '@/device/direction';

const RIGHT_TO_LEFT_MARK = '\u200F';

/** "3.", which in Arabic reads from the right also when it stands alone or before a Latin word. */
export const numbered = (position: number) => `${isRTL() ? RIGHT_TO_LEFT_MARK : ''}${position}.`;
