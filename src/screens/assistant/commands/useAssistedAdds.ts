import {useEffect} from 'react';

import {setCartAiAssistantUsed} from '@/store/cart/cartSlice';
import {selectCartBadge} from '@/store/cart/selectors';
import {useAppStore} from '@/store/hooks';

/** While the chat is open, whatever the customer adds on the pages over it was added with its help. */
export function useAssistedAdds() {
  const store = useAppStore();
  useEffect(() => {
    let held = selectCartBadge(store.getState());
    return store.subscribe(() => {
      const units = selectCartBadge(store.getState());
      const hasGrown = units > held;
      held = units;
      if (hasGrown) {
        store.dispatch(setCartAiAssistantUsed(true));
      }
    });
  }, [store]);
}
