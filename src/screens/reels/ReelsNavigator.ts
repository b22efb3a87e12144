import {createScreenStack} from '@/components/screenStack';

import {reelsScreens} from './reelsScreens';

export default createScreenStack(reelsScreens);
