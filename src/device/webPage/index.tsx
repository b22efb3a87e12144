import {WebView} from 'react-native-webview';

import {openOutside} from '../links';
import {originOf, trustedOrigin} from './origin';
import type {WebPage as WebPageType} from './types';

const IN_PAGE = /^(https?|about|data|blob):/i;

export const WebPage: WebPageType = ({
  source,
  onRequest,
  onMessage,
  script = '',
  onLoadStart,
  onLoadProgress,
  onLoad,
}) => {
  const trusted = trustedOrigin(source);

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

  return (
    <WebView
      source={source}
      // Any other list would hand addresses to the system before `onRequest` has seen them.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => mayLoad(url)}
      onMessage={({nativeEvent}) => {
        if (originOf(nativeEvent.url) === trusted) {
          onMessage?.(nativeEvent.data);
        }
      }}
      injectedJavaScript={`if (location.origin === ${JSON.stringify(trusted)}) {${script}}; true;`}
      onLoadStart={onLoadStart}
      onLoadProgress={onLoadProgress}
      onLoadEnd={onLoad}
      showsVerticalScrollIndicator={false}
      scalesPageToFit
    />
  );
};
