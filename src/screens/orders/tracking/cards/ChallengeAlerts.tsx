import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import type {ChallengeAlert} from '@/records/orderTrack';
import {wp} from '@/utils/sizing';

type Props = {alertData?: ChallengeAlert; showSeparator?: boolean};

/** What the order means for the customer's challenge, over the back end's picture. */
export function ChallengeAlerts({alertData, showSeparator = true}: Props) {
  if (!alertData) {
    return null;
  }
  const isComplete = alertData.type === 'complete';
  const color = isComplete ? colors.white : colors.black;
  const backgroundColor = isComplete ? colors.challenge.main : colors.white;
  const separator = showSeparator && <View style={styles.separator} />;
  return (
    <>
      {separator}
      <View style={[styles.card, {backgroundColor}]}>
        <Picture source={alertData.image} style={StyleSheet.absoluteFill} />
        <View style={styles.words}>
          <CustomText type={isRTL() ? 'P1_BOLD' : 'P1'} line={2} color={color}>
            {alertData.title}
          </CustomText>
          <CustomText type="P3" line={1} color={color}>
            {alertData.description}
          </CustomText>
        </View>
      </View>
      {separator}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    minHeight: wp(88),
    marginBottom: 4,
    borderRadius: wp(24),
    overflow: 'hidden',
  },
  words: {gap: 2, padding: 16, paddingEnd: wp(100)},
  separator: {height: 8},
});
