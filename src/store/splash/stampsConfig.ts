import type {StampPictures} from '@/records/startup';
import type {RootState} from '@/store/store';

/** The addresses of the stamp cards' pictures. Compare the result shallowly. */
export const selectConfigFromSplash = (state: RootState): StampPictures =>
  state.splash.splashData.stamps_config?.image_assets ?? {};
