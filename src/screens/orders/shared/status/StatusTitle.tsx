import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

type Props = {title: string; subtitle?: string; image?: string; isCancelled?: boolean};

/** Where an order stands while it has no arc: before it has begun, and after its end. */
export function StatusTitle({title, subtitle, image, isCancelled = false}: Props) {
  return (
    <View aria-live="polite" style={[styles.block, Boolean(image) && styles.besidePicture]}>
      <View style={styles.title}>
        {isCancelled && <Icon name="close-circle-fill" size={wp(24)} color={colors.red.tag} />}
        <CustomText
          type="H2"
          accessibilityRole="header"
          color={colors.TextSelected}
          style={styles.words}>
          {title}
        </CustomText>
      </View>
      {subtitle ? (
        <CustomText type="P2" color={colors.TextUnselected}>
          {subtitle}
        </CustomText>
      ) : null}
      {image ? <Picture source={image} resizeMode="contain" style={styles.picture} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: 4},
  besidePicture: {minHeight: wp(64), marginTop: wp(8), paddingEnd: wp(104)},
  title: {flexDirection: 'row', alignItems: 'center', gap: 6, width: wp(220)},
  words: {flexShrink: 1},
  picture: {position: 'absolute', top: wp(-20), end: wp(-8), width: wp(112), height: wp(84)},
});
