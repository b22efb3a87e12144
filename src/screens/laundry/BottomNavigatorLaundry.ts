import {createScreenTabs} from '@/components/screenTabs';

import {laundryScreens} from './laundryScreens';

export default createScreenTabs(laundryScreens);
