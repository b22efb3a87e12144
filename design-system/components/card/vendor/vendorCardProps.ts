import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import type {PhotoSource} from '../../base/Photo';

/** One page of the hero's carousel. */
export type VendorCardCarouselItem = {image: PhotoSource; title: string; price: string};

export type VendorCardProps = {
  type?: 'image' | 'compact' | 'compactLogo' | 'items' | 'prime' | 'primeSimple';
  state?: 'default' | 'new' | 'closed' | 'scheduleDelivery';
  name: string;
  cuisines?: string;
  deliveryTime?: string;
  rating?: string;
  /** How dear the vendor is, from 1. */
  priceLevel?: number;
  /** Stands for the delivery time in state "scheduleDelivery". */
  scheduleText?: string;
  closedText?: string;
  image?: PhotoSource;
  logo?: PhotoSource;
  pro?: boolean;
  /** Only "image" shows it: the prime layouts speak for themselves. */
  prime?: boolean;
  ad?: boolean;
  /** Promotional pills. */
  labels?: ReactNode;
  /** Pages in place of the photograph; only "image" shows them. */
  carouselItems?: readonly VendorCardCarouselItem[];
  /** Only "prime" shows them, and the chef. */
  thumbnails?: readonly PhotoSource[];
  chefName?: string;
  chefRole?: string;
  chefAvatar?: PhotoSource;
  favorite?: boolean;
  /** The heart is there only with this; the caller flips `favorite`. */
  onFavoritePress?: () => void;
  onPress?: () => void;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The product tiles of "items". */
  children?: ReactNode;
};
