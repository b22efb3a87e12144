import type {LiveActivity} from './types';

export const FoodDelivery = null as LiveActivity | null;
