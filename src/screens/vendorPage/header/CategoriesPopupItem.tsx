import {StyleSheet, TouchableOpacity} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

type Props = {image?: string; title?: string; onPress: () => void};

export const CategoriesPopupItem = ({image, title, onPress}: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.cell}>
    <Picture source={image} resizeMode="contain" style={styles.picture} />
    <CustomText type="P3_MEDIUM" line={2} textAlign="center">
      {title}
    </CustomText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cell: {gap: wp(6), padding: wp(4), paddingBottom: wp(12)},
  picture: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: wp(16),
    backgroundColor: colors.background,
  },
});
