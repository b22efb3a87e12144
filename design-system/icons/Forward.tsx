import {arrowLeft, arrowRight} from './arrows';
import {createIcon} from './createIcon';

export const Forward = createIcon(arrowRight, arrowLeft);
