import {createScreenStack} from '@/components/screenStack';

import {authScreens} from './authScreens';

export default createScreenStack(authScreens);
