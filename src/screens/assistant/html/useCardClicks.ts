import {useOpenTarget} from '@/screens/assistant/commands/useOpenTarget';

import {readClick} from './clicks';
import {openDeepLink} from './openDeepLink';
import {useSignedScripts} from './useSignedScripts';

/** Gives the function that does what a tapped element of a page asks for. */
export function useCardClicks() {
  const openTarget = useOpenTarget();
  const runScript = useSignedScripts();
  return (payload: unknown) => {
    const click = readClick(payload);
    if (click?.kind === 'link') {
      openDeepLink(click.address);
    } else if (click?.kind === 'script') {
      runScript(click.code, click.source);
    } else if (click) {
      openTarget(click.target);
    }
  };
}
