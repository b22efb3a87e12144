import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import type {PearlsHistory, PearlTransactionType} from '@/records/pearlsClub';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {wp} from '@/utils/sizing';

import {useFade} from './useFade';

type Props = {
  visible: boolean;
  activeType: PearlTransactionType;
  placeholder: PearlsHistory['placeholder'];
  onPlaceOrder: () => void;
  onExploreRewards: () => void;
  onHowPearlsWork: () => void;
};

/** Covers the list of a tab without movements, in the server's words. */
export function HistoryEmptyState({visible, activeType, placeholder, ...ways}: Props) {
  const fade = useFade(visible, 12);
  if (!placeholder || !visible) {
    return null;
  }
  const {type = activeType, image, title, description, button_text} = placeholder;
  const goOn = {
    earn: ways.onPlaceOrder,
    redeem: ways.onExploreRewards,
    expired: ways.onHowPearlsWork,
  }[type];
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.area, fade]}>
      {image ? <Picture source={image} resizeMode="contain" style={styles.picture} /> : null}
      <CustomText
        type="AEONIK_BLACK"
        fontSize={wp(20)}
        lineHeight={wp(24)}
        textAlign="center"
        color={pearlsTheme.text}>
        {title}
      </CustomText>
      <CustomText
        fontSize={wp(14)}
        lineHeight={wp(20)}
        textAlign="center"
        color={pearlsTheme.text_muted}>
        {description}
      </CustomText>
      {button_text ? (
        <ButtonV2 variant="surface_secondary" size="medium" onPress={goOn} style={styles.button}>
          {button_text}
        </ButtonV2>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: {alignItems: 'center', gap: wp(8), paddingTop: wp(120), paddingHorizontal: wp(32)},
  picture: {width: wp(132), height: wp(88), marginBottom: wp(8)},
  button: {width: wp(220), height: wp(52), marginTop: wp(16), paddingVertical: 0},
});
