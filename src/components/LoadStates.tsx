import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {isOffline} from '@/device/network';
import {useIsLate} from '@/hooks/useIsLate';
import {useText} from '@/hooks/useText';
import {checkInternetError, defaultErrorText, longWaitText} from '@/services/api/errors';
import {hp, normalize, wp} from '@/utils/sizing';

import {Bone} from './Bone';
import {RetryButton} from './RetryButton';
import {StateBlock} from './StateBlock';

/** Where the cards of a page will stand. */
export const CardBones = () => (
  <View style={styles.cards}>
    {Array.from({length: 5}, (_, index) => (
      <View key={index} style={styles.card}>
        <Bone width={wp(48)} height={wp(48)} radius={normalize(16)} />
        <View style={styles.lines}>
          <Bone width="60%" height={hp(14)} />
          <Bone width="90%" height={hp(12)} />
        </View>
      </View>
    ))}
  </View>
);

/** Where a form will stand. */
export const FormBones = () => (
  <View style={styles.form}>
    {Array.from({length: 6}, (_, index) => (
      <Bone key={index} width="100%" height={wp(60)} radius={normalize(16)} />
    ))}
  </View>
);

type Retry = {onRetry: () => void};

/** What did not come, why, and another try. */
export function LoadFailure({message, onRetry}: Retry & {message: string}) {
  const text = useText();
  // Many callers know no more than that a request has failed.
  const [isAway, setAway] = useState(false);
  useEffect(() => void isOffline().then(setAway), []);
  const failure = isAway ? checkInternetError() : message;
  const looks: Partial<Record<string, {icon: string; title: string; message: string}>> = {
    [checkInternetError()]: {
      icon: 'wifi-off-line',
      title: text('offline_title'),
      message: text('start_failed_text'),
    },
    [longWaitText()]: {icon: 'time-line', title: longWaitText(), message: text('late_text')},
  };
  // Many refusals have no more words than "something went wrong".
  const says = message && message !== defaultErrorText() ? message : text('page_failed_text');
  const usual = {icon: 'restart-line', title: text('load_failed_title'), message: says};
  return (
    <StateBlock {...(looks[failure] ?? usual)}>
      <RetryButton size="medium" failure={failure} onRetry={onRetry} style={styles.retry} />
    </StateBlock>
  );
}

/** Bones for what loads without `useLoad`: after a while it says so and offers another try. */
export function Waiting({onRetry, children}: Retry & {children: ReactNode}) {
  const isLate = useIsLate();
  return isLate ? <LoadFailure message={longWaitText()} onRetry={onRetry} /> : children;
}

const styles = StyleSheet.create({
  cards: {gap: hp(12), paddingVertical: hp(12), paddingHorizontal: wp(16)},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  lines: {flex: 1, gap: hp(8)},
  form: {
    gap: hp(12),
    margin: wp(16),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  retry: {minWidth: wp(160), marginTop: hp(12)},
});
