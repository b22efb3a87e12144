import {type NavigationProp, useNavigation} from '@react-navigation/native';

import type {ProParams} from '@/navigation/params';

/** Between the membership's own pages. `useGo` cannot serve: in here "MOVARO_PRO" is the landing. */
export const useProNavigation = () => useNavigation<NavigationProp<ProParams>>();
