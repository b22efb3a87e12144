import {makers} from '../makers';
import {systemPush} from './systemPush';

export const push = makers.firebase?.push ?? systemPush;
