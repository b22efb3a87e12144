import {resetTo} from '@/hooks/moves';
import {rootNavigationRef} from '@/navigation/rootReference';

/** Back to home. A start that is still under way goes on by itself. */
export function closePages() {
  const open = (rootNavigationRef.isReady() && rootNavigationRef.getRootState()?.routes) || [];
  if (open.some(({name}) => name === 'Bottom')) {
    resetTo({name: 'Bottom', params: {screen: 'Home'}});
  }
}
