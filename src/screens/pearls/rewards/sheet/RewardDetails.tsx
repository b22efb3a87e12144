import {typography} from '@brevant/design-system';
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {RetryButton} from '@/components/RetryButton';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

import {TermsLink} from './TermsLink';
import type {useFetchRedeemDetails} from './useFetchRedeemDetails';

type Props = ReturnType<typeof useFetchRedeemDetails>;

/** What a customer should know of a reward before buying it. */
export function RewardDetails({redeemDetails, loading, error, failure, refetch}: Props) {
  const text = useText();
  if (loading) {
    return (
      <View style={styles.block}>
        {(['90%', '70%', '80%'] as const).map(width => (
          <Bone key={width} width={width} height={hp(24)} color={pearlsTheme.surface_tertiary} />
        ))}
      </View>
    );
  }
  if (error) {
    return (
      <View style={styles.block}>
        <CustomText type="P2" textAlign="center" color={pearlsTheme.text_tertiary}>
          {failure || text('something_went_wrong', 'Something went wrong')}
        </CustomText>
        <RetryButton variant="default" size="x" failure={failure} onRetry={refetch} />
      </View>
    );
  }
  const {stock_text, lines = [], terms} = redeemDetails ?? {};
  return (
    <>
      {stock_text ? (
        <TokenText type={typography.bodyS.bold} color="text/tag-low-stock" isCentred>
          {stock_text}
        </TokenText>
      ) : null}
      {lines.length > 0 && (
        <View style={styles.block}>
          {lines.map((line, index) => (
            <Fragment key={index}>
              {index > 0 && <View style={styles.divider} />}
              <CustomText type="P2" enableHighlight>
                {line}
              </CustomText>
            </Fragment>
          ))}
        </View>
      )}
      <TermsLink content={terms} buttonLabel={text('back_to_reward', 'Back to Reward')} />
    </>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: hp(12),
    paddingHorizontal: wp(12),
    paddingVertical: hp(12),
    borderRadius: wp(20),
    backgroundColor: pearlsTheme.surface_secondary,
  },
  divider: {height: hp(1), backgroundColor: pearlsTheme.surface_tertiary},
});
