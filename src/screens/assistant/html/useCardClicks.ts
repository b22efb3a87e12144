import {useOpenTarget} from '@/screens/assistant/commands/useOpenTarget';

import {readClick, readMessage} from './clicks';
import {openDeepLink} from './openDeepLink';
import {useSignedScripts} from './useSignedScripts';

/** Hears what a page of the assistant posts, and does what its tapped elements ask for. */
export function useCardClicks(setHeight: (height: number) => void) {
  const handleNavigationOnClick = useOpenTarget();
  const runScript = useSignedScripts();

  function handleOnClickFromWebView(payload: unknown) {
    const click = readClick(payload);
    if (click?.kind === 'link') {
      openDeepLink(click.address);
    } else if (click?.kind === 'script') {
      runScript(click.code, click.source);
    } else if (click) {
      handleNavigationOnClick(click.target);
    }
  }

  function handleHtmlMessage(message: string) {
    const {height, onClick} = readMessage(message);
    if (height) {
      setHeight(height);
    } else if (onClick) {
      handleOnClickFromWebView(onClick);
    }
  }
  return {handleHtmlMessage};
}
