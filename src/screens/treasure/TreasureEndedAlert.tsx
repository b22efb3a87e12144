import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {TreasureBox} from '@/shop/vendorCard/TreasureBox';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setPopupVisible} from '@/store/treasure/treasureSlice';
import {wp} from '@/utils/sizing';

/** The time has run out while a cart holds lines of the treasure. They stay: checkout prices them. */
export default function TreasureEndedAlert() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {bottom} = useSafeAreaInsets();
  const isOpen = useAppSelector(state => state.treasure.isPopupVisible);
  const close = () => void dispatch(setPopupVisible(false));
  const title = text('treasure_ended_title', 'The treasure has ended');
  return (
    <Sheet isOpen={isOpen} onClose={close} label={title}>
      <View style={[styles.body, {paddingBottom: bottom + wp(16)}]}>
        <TreasureBox size={wp(110)} />
        <CustomText type="H4" textAlign="center" accessibilityRole="header">
          {title}
        </CustomText>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {text(
            'treasure_ended_cart',
            'Your items are still in the basket. Check the total at checkout: the discount may no longer apply.',
          )}
        </CustomText>
        <ButtonV2 size="medium" onPress={close} style={styles.button}>
          {text('OK', 'OK')}
        </ButtonV2>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: {alignItems: 'center', gap: wp(8), padding: wp(20)},
  button: {alignSelf: 'stretch', marginTop: wp(12)},
});
