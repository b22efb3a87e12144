import {arrowLeft, arrowRight} from './arrows';
import {createIcon} from './createIcon';

export const Back = createIcon(arrowLeft, arrowRight);
