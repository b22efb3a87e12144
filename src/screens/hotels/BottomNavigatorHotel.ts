/*
 * Builds the hotel tabs from `hotelsScreens`, with nothing added around them.
 */
import {createScreenTabs} from '@/components/screenTabs';

import {hotelsScreens} from './hotelsScreens';

export default createScreenTabs(hotelsScreens);
