import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {ReelsParams} from '@/navigation/verticalParams';

export const reelsScreens: Screens<ReelsParams> = {
  REELS_DETAILS: {component: lazyPage(() => import('./player/StoryDetails'))},
};
