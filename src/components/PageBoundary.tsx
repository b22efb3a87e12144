import {type ReactNode, useState} from 'react';

import {isReplaced} from '@/device/restart/release';
import {useNetworkReturn} from '@/hooks/useNetworkReturn';
import {useText} from '@/hooks/useText';
import {restartSaved} from '@/store/restart';

import {Boundary} from './Boundary';
import {PageTitleContext} from './headers/usePageTitle';
import {forgetFailedPages, isScriptMissing} from './lazyPage';
import {PageNotice} from './PageNotice';

type Props = {
  children: ReactNode;
  /** Instead of the notice, for pieces that a customer does not miss. */
  fallback?: ReactNode;
};

/**
 * Something else came in place of the page's script, such as the login page of a network. The browser
 * takes it for loaded, and asks again only after a new start.
 */
const isScriptReplaced = (error: unknown) =>
  error instanceof Error && error.message.startsWith('Requiring unknown module');

/** A page that breaks, or whose script does not arrive, must not take the whole app with it. */
export function PageBoundary({children, fallback}: Props) {
  const [heading, setHeading] = useState<string>();
  return (
    <Boundary
      name="A page"
      fallback={failure =>
        fallback === undefined ? <Failure heading={heading} {...failure} /> : fallback
      }>
      <PageTitleContext value={setHeading}>{children}</PageTitleContext>
    </Boundary>
  );
}

function Failure({heading, error, retry}: {heading?: string; error: unknown; retry: () => void}) {
  const text = useText();
  const isMissing = isScriptMissing(error);
  const loadAgain = () => {
    forgetFailedPages();
    retry();
  };
  useNetworkReturn(isMissing, loadAgain);
  const tryAgain = async () => {
    if (isScriptReplaced(error) || (isMissing && (await isReplaced()))) {
      return restartSaved();
    }
    loadAgain();
  };
  return (
    <PageNotice
      heading={heading}
      icon="ri-restart-line"
      title={text('page_failed_title')}
      message={isMissing ? text('start_failed_text') : text('page_failed_text')}
      action={{label: text('retry'), onPress: () => void tryAgain()}}
    />
  );
}
