import {marketFields} from '@/store/country/market';
import type {RootState} from '@/store/store';

export const buildFavouritesParams = (state: RootState) => ({
  start: 0,
  end: 100,
  ...marketFields(state),
});
