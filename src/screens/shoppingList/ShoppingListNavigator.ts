import {createScreenStack} from '@/components/screenStack';

import {shoppingListScreens} from './shoppingListScreens';

export default createScreenStack(shoppingListScreens, {passesParams: true});
