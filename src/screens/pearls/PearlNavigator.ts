import {createScreenStack} from '@/components/screenStack';

import {pearlsScreens} from './pearlsScreens';

export default createScreenStack(pearlsScreens, {passesParams: true});
