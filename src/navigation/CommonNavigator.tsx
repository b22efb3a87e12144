import {createScreenStack} from '@/components/screenStack';

import {commonScreens} from './commonScreens';

const CommonNavigator = createScreenStack(commonScreens);

export default CommonNavigator;
