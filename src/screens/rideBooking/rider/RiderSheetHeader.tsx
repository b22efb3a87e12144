import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {hp, wp} from '@/utils/sizing';

type HeaderButton = {icon: string; label: string; onPress: () => void};
type Props = {headerTitle: string; first?: HeaderButton; second?: HeaderButton};

/** The head of the riders' sheets: a title between two buttons, either of which may be missing. */
export const RiderSheetHeader = ({headerTitle, first, second}: Props) => (
  <View style={styles.row}>
    <Side button={first} />
    <CustomText
      type="P1_SB"
      line={2}
      textAlign="center"
      accessibilityRole="header"
      color={colors.TextSelected}
      style={styles.title}>
      {headerTitle}
    </CustomText>
    <Side button={second} />
  </View>
);

const Side = ({button}: {button?: HeaderButton}) => (
  <View style={styles.side}>
    {button && (
      <CircleButtonV2
        iconName={button.icon}
        accessibilityLabel={button.label}
        onPress={() => {
          haptic('impactLight');
          button.onPress();
        }}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    minHeight: wp(40),
    paddingBottom: hp(12),
    paddingHorizontal: wp(16),
  },
  side: {width: wp(40)},
  title: {flex: 1},
});
