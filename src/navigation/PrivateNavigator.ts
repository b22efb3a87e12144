import {createScreenStack} from '@/components/screenStack';

import {privateScreens} from './privateScreens';

export default createScreenStack(privateScreens);
