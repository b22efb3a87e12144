import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {readable} from '@/screens/location/shared/addressTexts';
import {selectPlaceInQuestion} from '@/store/app/appSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

/** Where the next orders go, or the parcel whose end is being chosen. */
export function RenderSelectedAddress() {
  const text = useText();
  const details = useAppSelector(selectPlaceInQuestion);
  const name = details?.delivery_address_shortname;
  const address = details?.AddressDetailsForEdit?.custumer_address || details?.address || name;
  return (
    <View style={styles.texts}>
      <CustomText
        type="H3"
        line={1}
        textAlign="center"
        color={colors.TextSelected}
        accessibilityRole="header">
        {name || text('Select_Address', 'Choose an address')}
      </CustomText>
      {address && address !== name ? (
        <CustomText type="P2" line={3} textAlign="center" color="#697284">
          {readable(address)}
        </CustomText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({texts: {gap: 4, paddingHorizontal: wp(24)}});
