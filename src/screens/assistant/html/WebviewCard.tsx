import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadingMark} from '@/components/LoadingMark';
import {colors} from '@/constants/palette';
import {WebCard} from '@/device/webCard';
import {useText} from '@/hooks/useText';
import {webview} from '@/records/assistantPages';
import type {CardProps} from '@/screens/assistant/cards/ResultCards';
import {hp, normalize, wp} from '@/utils/sizing';

import {openDeepLink} from './openDeepLink';

/** A web page within an answer. Its links leave it, for the card has no way back. */
export function WebviewCard({row}: CardProps) {
  const text = useText();
  const [isLoading, setLoading] = useState(true);
  const source = webview.read(row.webview_data);
  return source ? (
    <View style={styles.card}>
      <WebCard
        canScroll
        source={source}
        title={text('assistant_web_page', 'Web page')}
        onLink={openDeepLink}
        onLoad={() => setLoading(false)}
      />
      {isLoading && (
        <View style={styles.loading}>
          <LoadingMark size={64} color={colors.primary} />
        </View>
      )}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  card: {
    height: hp(420),
    marginHorizontal: wp(16),
    borderRadius: normalize(20),
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  loading: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
