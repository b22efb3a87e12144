import {chevronLeft, chevronRight} from './arrows';
import {createIcon} from './createIcon';

export const ChevronForward = createIcon(chevronRight, chevronLeft);
