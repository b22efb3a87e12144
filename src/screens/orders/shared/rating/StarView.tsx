import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';

import {OrderRating, type OrderRatingProps} from './OrderRating';
import {ratingSheetStyles} from './ratingSheetStyles';

type Props = OrderRatingProps & {
  image?: string;
  imageSize?: number;
  title: string;
  subtitle?: string;
  style?: StyleProp<ViewStyle>;
};

/** The card that asks for stars: who is rated, the question, the row. */
export function StarView({image, imageSize = 68, title, subtitle, style, ...stars}: Props) {
  return (
    <SectionCard rowGap={8} style={[styles.card, style]}>
      {image ? (
        <Picture source={image} style={[styles.picture, {width: imageSize, height: imageSize}]} />
      ) : null}
      <CustomText type="H2" accessibilityRole="header" style={ratingSheetStyles.title}>
        {title}
      </CustomText>
      <CustomText type="P2_MEDIUM" textAlign="center" color={colors.TextUnselected}>
        {subtitle}
      </CustomText>
      <OrderRating {...stars} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: {alignItems: 'center', justifyContent: 'center', paddingTop: 28},
  picture: {marginBottom: 4, borderRadius: 16},
});
