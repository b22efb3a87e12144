import {requireOptionalNativeModule} from 'expo';

import type {LiveActivity} from './types';

/** An order on an iPhone's lock screen. Null elsewhere, and in a build without the widget. */
export const FoodDelivery = requireOptionalNativeModule<LiveActivity>('FoodDelivery');
