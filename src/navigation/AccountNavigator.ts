import {createScreenStack} from '@/components/screenStack';

import {settingsScreens} from './smallScreens';

export default createScreenStack(settingsScreens);
