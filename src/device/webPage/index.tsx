import {useRef} from 'react';
import {Platform} from 'react-native';
import {WebView} from 'react-native-webview';

import {openOutside} from '../links';
import {greetingScript, originOf, senderOf, trustedOrigin} from './origin';
import type {WebPage as WebPageType} from './types';
import {useNextView} from './useNextView';

const IN_PAGE = /^(https?|about|data|blob):/i;

/**
 * An iPhone does not say by itself that the body is a form's, and the page would find no fields in it. Android does,
 * and takes no headers with a form.
 */
const FORM = {
  method: 'POST',
  headers: Platform.select({ios: {'Content-Type': 'application/x-www-form-urlencoded'}}),
};

export const WebPage: WebPageType = ({
  source,
  onRequest,
  listensTo,
  onMessage,
  onNavigate,
  script = '',
  greeting,
  onLoadStart,
  onLoadProgress,
  onLoad,
  onFail,
  onLost,
}) => {
  const trusted = trustedOrigin({source, listensTo});
  const shown = useRef('');
  const view = useRef<WebView>(null);
  const {key, ends} = useNextView(onLost);

  const mayLoad = (address: string) => {
    if (onRequest && !onRequest(address)) {
      return false;
    }
    if (IN_PAGE.test(address)) {
      return true;
    }
    // A phone number, a mail address, a map.
    void openOutside(address);
    return false;
  };

  const loaded = (address: string) => {
    if (greeting && originOf(address) === trusted) {
      view.current?.injectJavaScript(greetingScript(trusted, greeting()));
    }
    onLoad?.();
  };

  return (
    <WebView
      key={key}
      {...ends}
      ref={view}
      source={'uri' in source && source.body ? {...source, ...FORM} : source}
      // Any other list would hand addresses to the system before `onRequest` has seen them.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => mayLoad(url)}
      onMessage={({nativeEvent}) => {
        if (originOf(nativeEvent.url) === trusted) {
          onMessage?.(nativeEvent.data, senderOf(nativeEvent.url, shown.current));
        }
      }}
      injectedJavaScript={`if (location.origin === ${JSON.stringify(trusted)}) {${script}}; true;`}
      onNavigationStateChange={({url}) => {
        shown.current = url;
        onNavigate?.(url);
      }}
      onLoadStart={onLoadStart}
      onLoadProgress={onLoadProgress}
      onLoadEnd={({nativeEvent}) => loaded(nativeEvent.url)}
      onError={onFail}
      onHttpError={onFail}
      // Otherwise a link that opens a window of its own does nothing on Android.
      setSupportMultipleWindows={false}
      // Android tells any page where the customer is, and asks nobody. Only one that is told who comes may learn that too.
      geolocationEnabled={greeting !== undefined}
      showsVerticalScrollIndicator={false}
      // Otherwise a sheet takes the finger on Android, and a page in it does not scroll.
      nestedScrollEnabled
      scalesPageToFit
    />
  );
};
