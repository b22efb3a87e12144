import {createScreenStack} from '@/components/screenStack';

import {walletScreens} from './walletScreens';

export default createScreenStack(walletScreens, {passesParams: true});
