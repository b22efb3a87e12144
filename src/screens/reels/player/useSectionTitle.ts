import {type RouteProp, useRoute} from '@react-navigation/native';

import type {ReelsParams} from '@/navigation/verticalParams';

/** The title of the rail that opened the player, for its events. */
export const useSectionTitle = () =>
  useRoute<RouteProp<ReelsParams, 'REELS_DETAILS'>>().params?.section_title ?? '';
