import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {WebView} from 'react-native-webview';

import {useNextView} from '../webPage/useNextView';
import {newWord, readPost, withoutExits, withScript} from './page';
import type {WebCard as WebCardType} from './types';

const BLANK = /^about:/i;
/** A page that leaves so long after the last touch does it by itself. */
const TAP_MS = 2000;

export const WebCard: WebCardType = ({
  source,
  title,
  hasScripts = true,
  script,
  onMessage,
  onLink,
  onLoad,
  canScroll = false,
}) => {
  const [word] = useState(newWord);
  /** The view whose page has come. */
  const came = useRef(0);
  const touchedAt = useRef(0);
  const isOurs = 'html' in source;
  const {key, ends} = useNextView();

  const mayLoad = (address: string, isWhole: boolean) => {
    // A map or a video within the page, or the page itself with the addresses that lead to it.
    if (!isWhole || BLANK.test(address) || (!isOurs && came.current !== key)) {
      return true;
    }
    if ((isOurs && !hasScripts) || Date.now() - touchedAt.current < TAP_MS) {
      onLink(address);
    }
    return false;
  };
  const page = () => {
    if (!isOurs) {
      return source;
    }
    const html = hasScripts ? withScript(source.html, word, script) : withoutExits(source.html);
    return {html};
  };

  return (
    <View
      style={styles.fill}
      onTouchStart={() => {
        touchedAt.current = Date.now();
      }}>
      <WebView
        key={key}
        {...ends}
        source={page()}
        accessibilityLabel={title}
        javaScriptEnabled={!isOurs || hasScripts}
        // Any other list would hand addresses to the system before `mayLoad` has seen them.
        originWhitelist={['*']}
        // Android does not say it: there only the page itself is asked about, and what no frame can show.
        onShouldStartLoadWithRequest={({url, isTopFrame}) => mayLoad(url, isTopFrame !== false)}
        setSupportMultipleWindows={false}
        // Otherwise Android tells any page where the customer is, and asks nobody.
        geolocationEnabled={false}
        onMessage={({nativeEvent}) => {
          const post = readPost(word, nativeEvent.data);
          if (post?.link !== undefined) {
            onLink(post.link);
          } else if (post) {
            onMessage?.(post.message);
          }
        }}
        onLoadEnd={() => {
          came.current = key;
          onLoad?.();
        }}
        scrollEnabled={canScroll}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled={canScroll}
        contentMode="mobile"
        // Without scripts a page cannot tell its height: Android would enlarge its letters beyond its room.
        textZoom={hasScripts ? undefined : 100}
        scalesPageToFit={false}
        style={styles.clear}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  fill: {flex: 1},
  clear: {flex: 1, backgroundColor: 'transparent'},
});
