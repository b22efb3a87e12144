import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectVendors} from '@/store/listing/vendorsSlice';
import {wp} from '@/utils/sizing';

import {TreasureBox} from './TreasureBox';

const SIDE = wp(164);

/** What a guest sees in place of a vendor with a treasure deal. */
export function TreasureReqLogin({onClose}: {onClose: () => void}) {
  const text = useText();
  const modal = useAppSelector(state => selectVendors(state).login_modal);
  return (
    <View style={styles.body}>
      {modal?.image ? (
        <Picture source={modal.image} resizeMode="contain" style={styles.picture} />
      ) : (
        <TreasureBox size={SIDE} />
      )}
      <CustomText type="H3" textAlign="center" accessibilityRole="header">
        {modal?.title || text('treasure_login_title', 'Amazing Treasure Deals!')}
      </CustomText>
      <CustomText textAlign="center" color={colors.secondary.text}>
        {modal?.description ||
          text('treasure_login_description', 'You need to login first to avail deals')}
      </CustomText>
      <CircleButtonV2
        iconName="ri-close-fill"
        variant="secondary"
        accessibilityLabel={text('close', 'Close')}
        onPress={onClose}
        style={styles.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: {alignItems: 'center', gap: wp(8), padding: wp(16)},
  picture: {width: SIDE, height: SIDE},
  close: {position: 'absolute', top: 0, end: 0},
});
