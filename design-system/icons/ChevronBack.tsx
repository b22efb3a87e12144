import {chevronLeft, chevronRight} from './arrows';
import {createIcon} from './createIcon';

export const ChevronBack = createIcon(chevronLeft, chevronRight);
