import {Pressable, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {inOrder} from '@/i18n/bidi';
import {normalize, wp} from '@/utils/sizing';

type Props = {
  title: string;
  subtitle?: string;
  description?: string;
  image?: string;
  /** The only state that the card shows is "Cancelled". */
  status?: string;
  statusColor?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
};

/** A boat trip in a few lines; with `onPress` it leads to the whole. */
export function BoatDetails(props: Props) {
  const text = useText();
  const {title, subtitle, description, image, status, statusColor, onPress} = props;
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      <Picture source={image} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected} style={styles.title}>
            {title}
          </CustomText>
          {status === 'Cancelled' && (
            <Tag
              label={text('boat_cancelled', 'Cancelled')}
              color={colors.white}
              backgroundColor={statusColor}
            />
          )}
        </View>
        {subtitle ? (
          <CustomText type="P3" color={colors.TextUnselected} style={props.subTitleStyle}>
            {inOrder(subtitle)}
          </CustomText>
        ) : null}
        {description ? (
          <CustomText type="P3" color={colors.TextSelected}>
            {inOrder(description)}
          </CustomText>
        ) : null}
      </View>
      {onPress && (
        <Icon
          name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
          size={wp(20)}
          color="#757E90"
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(14)},
  pressed: {opacity: 0.5},
  picture: {
    width: wp(72),
    height: wp(72),
    borderRadius: normalize(16),
    backgroundColor: colors.border,
  },
  texts: {flex: 1, gap: 2},
  head: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  title: {flexShrink: 1},
});
