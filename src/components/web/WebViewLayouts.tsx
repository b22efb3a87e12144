import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import TopNavbar from '@/components/headers/TopNavbar';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import Loader from '@/components/Loader';
import {LoadingMark} from '@/components/LoadingMark';
import {LoadFailure} from '@/components/LoadStates';
import {SafeAreaLayout} from '@/components/SafeAreaLayout';
import {colors} from '@/constants/palette';
import {WebPage} from '@/device/webPage';
import type {WebPageProps} from '@/device/webPage/types';
import {useGoBack} from '@/hooks/useGoBack';
import {normalize} from '@/utils/sizing';

/** A page that hangs must not keep the customer. */
const PATIENCE_MS = 10_000;

/** The site's own way around makes no sense inside the app. */
const HIDE_SITE_FRAME = `
  const style = document.createElement('style');
  style.textContent = 'nav, footer {display: none !important}';
  document.head.append(style);
`;

/** Of a failed page a phone would show only the error's number. */
type Load = 'loading' | 'ready' | 'failed';

/** A page of the web site as a page of the app. */
export function WebViewLayoutWithNoHeader({
  title,
  source,
}: {
  title: string;
  source: WebPageProps['source'];
}) {
  const goBack = useGoBack();
  const [load, setLoad] = useState<Load>('loading');
  const isAwaited = load === 'loading';
  const endWaiting = () => setLoad(last => (last === 'failed' ? last : 'ready'));
  useEffect(() => {
    const timer = isAwaited ? setTimeout(endWaiting, PATIENCE_MS) : undefined;
    return () => clearTimeout(timer);
  }, [isAwaited]);
  const giveUp = () => {
    // A phone keeps a closing page for a moment, and its loader would answer the next Back too.
    endWaiting();
    goBack();
  };
  return (
    <View style={styles.page}>
      <TopNavbarV3 left="go_back" disableShadow title={title} />
      <View style={styles.card}>
        {load === 'failed' ? (
          <LoadFailure message="" onRetry={() => setLoad('loading')} />
        ) : (
          <WebPage
            source={source}
            script={HIDE_SITE_FRAME}
            onLoad={endWaiting}
            onFail={() => setLoad('failed')}
          />
        )}
      </View>
      {isAwaited && <Loader onBack={giveUp} />}
    </View>
  );
}

type WebViewLayoutProps = {
  title: string;
  url?: string;
  /** Shown without `url`. */
  html?: string;
  style?: StyleProp<ViewStyle>;
  overrideBackPress?: () => void;
};

/** A web page or a text with markup, under the older header. */
export function WebViewLayout({
  title,
  url,
  html = '',
  style,
  overrideBackPress,
}: WebViewLayoutProps) {
  const [load, setLoad] = useState<Load>('loading');
  // A phone goes on telling of a load that has failed.
  const follow = (next: Load) => setLoad(last => (last === 'failed' ? last : next));
  return (
    <SafeAreaLayout edges={['bottom']} containerSyles={[styles.fill, style]}>
      <TopNavbar title={title} isBackEnabled overrideBackPress={overrideBackPress} />
      <View style={styles.fill}>
        {load === 'failed' ? (
          <LoadFailure message="" onRetry={() => setLoad('loading')} />
        ) : (
          <WebPage
            source={url ? {uri: url} : {html}}
            onLoadStart={() => follow('loading')}
            onLoadProgress={() => follow('ready')}
            // A link within the page starts a load, but makes no progress.
            onLoad={() => follow('ready')}
            onFail={() => setLoad('failed')}
          />
        )}
        {load === 'loading' && (
          <View style={styles.loading}>
            <LoadingMark size={100} color={colors.primary} />
          </View>
        )}
      </View>
    </SafeAreaLayout>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, gap: normalize(8), backgroundColor: colors.background},
  card: {
    flex: 1,
    borderTopStartRadius: normalize(16),
    borderTopEndRadius: normalize(16),
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  fill: {flex: 1, backgroundColor: colors.white},
  loading: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
