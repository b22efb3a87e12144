import {closeSheets} from '@/components/sheet/openSheets';
import {resetTo} from '@/hooks/moves';
import {rootNavigationRef} from '@/navigation/rootReference';

/** Back to home, without the sheets above it. A start that is still under way goes on by itself. */
export function closePages() {
  const open = (rootNavigationRef.isReady() && rootNavigationRef.getRootState()?.routes) || [];
  if (open.some(({name}) => name === 'Bottom')) {
    closeSheets();
    resetTo({name: 'Bottom', params: {screen: 'Home'}});
  }
}
