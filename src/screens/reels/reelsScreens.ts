import type {Screens} from '@/components/screenStack';
import type {ReelsParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

export const reelsScreens: Screens<ReelsParams> = {REELS_DETAILS: {component: missingScreen}};
