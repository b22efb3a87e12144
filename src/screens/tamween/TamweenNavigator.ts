import {createScreenStack} from '@/components/screenStack';

import {tamweenScreens} from './tamweenScreens';

export default createScreenStack(tamweenScreens);
