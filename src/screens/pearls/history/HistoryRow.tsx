import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {Fonts} from '@/components/theme';
import type {PearlTransaction} from '@/records/pearlsClub';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {wp} from '@/utils/sizing';

import {formatPoints, isPendingTransaction, SUCCESS_GREEN} from './historyRules';

export function HistoryRow({item}: {item: PearlTransaction}) {
  const isPending = isPendingTransaction(item);
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <CustomText type="P1_MEDIUM" color={pearlsTheme.text}>
          {item.title}
        </CustomText>
        <CustomText type="P3" color={pearlsTheme.text_tertiary}>
          {item.subtitle}
        </CustomText>
      </View>
      <PearlAmount
        pointsLabel={formatPoints(item.value, item.type)}
        iconUri={item.icon}
        muted={isPending}
        success={item.type === 'earn' && !isPending}
      />
    </View>
  );
}

const SIZES = {
  sm: {font: {fontFamily: Fonts.BOLD, fontSize: wp(16), lineHeight: wp(20)}, side: wp(28)},
  lg: {
    font: {fontFamily: Fonts.AEONIK_ARABIC_BLACK, fontSize: wp(20), lineHeight: wp(24)},
    side: wp(32),
  },
};

type AmountProps = {
  pointsLabel: string;
  iconUri?: string;
  muted?: boolean;
  success?: boolean;
  size?: keyof typeof SIZES;
};

export function PearlAmount({pointsLabel, iconUri, muted, success, size = 'sm'}: AmountProps) {
  const {font, side} = SIZES[size];
  const color = success ? SUCCESS_GREEN : muted ? pearlsTheme.icon_tertiary : pearlsTheme.text;
  return (
    <View style={styles.amount}>
      <CustomText color={color} style={[font, styles.figure]}>
        {pointsLabel}
      </CustomText>
      {iconUri ? (
        <Picture source={iconUri} style={{width: side, height: side, borderRadius: side / 2}} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), paddingVertical: wp(12)},
  words: {flex: 1, gap: wp(2)},
  amount: {flexDirection: 'row', alignItems: 'center', gap: wp(6)},
  figure: {writingDirection: 'ltr'},
});
