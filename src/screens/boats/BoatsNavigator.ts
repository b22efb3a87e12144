import {createScreenStack} from '@/components/screenStack';

import {boatsScreens} from './boatsScreens';

export default createScreenStack(boatsScreens);
