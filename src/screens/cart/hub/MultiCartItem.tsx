import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {CheckBox} from '@/components/form/CheckBox';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {cents} from '@/utils/price/cents';
import {hp, normalize, wp} from '@/utils/sizing';

const ERROR_RED = '#EB5757';

type Props = {
  title: string;
  /** The branch, or the delivery time. */
  description?: string;
  statusText?: string;
  statusIsError: boolean;
  vendorImages: string[];
  productImages: string[];
  subtotal: number;
  originalSubtotal: number;
  isTakeaway: boolean;
  showTakeawayHint: boolean;
  showCheckbox: boolean;
  isSelected: boolean;
  canViewBasket: boolean;
  onToggleSelect: () => void;
  onViewBasket: () => void;
  onAddMore: () => void;
};

function Heading(props: Props) {
  const text = useText();
  const {title, description, statusText, showCheckbox, isSelected} = props;
  const content = (
    <>
      <View style={styles.logos}>
        {props.vendorImages.map((logo, index) => (
          <Picture
            key={logo}
            source={logo}
            style={[styles.logo, index > 0 && styles.overlapping]}
          />
        ))}
      </View>
      <View style={styles.names}>
        <CustomText type="P1_BOLD" line={1} color={colors.TextSelected}>
          {title}
        </CustomText>
        {description ? (
          <CustomText type="P3" line={1} color={colors.TextUnselected}>
            {description}
          </CustomText>
        ) : null}
        {statusText ? (
          <CustomText
            type="P3_MEDIUM"
            color={props.statusIsError ? ERROR_RED : colors.TextUnselected}>
            {statusText}
          </CustomText>
        ) : null}
      </View>
      {props.isTakeaway && (
        <View style={styles.takeaway}>
          <Icon name="shopping-bag-line" size={wp(14)} color={colors.primary} />
          <CustomText type="P3_MEDIUM" color={colors.primary}>
            {text('hub_takeaway', 'Takeaway')}
          </CustomText>
        </View>
      )}
      {showCheckbox && <CheckBox isChecked={isSelected} variant="primary" />}
    </>
  );
  return showCheckbox ? (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      aria-label={[title, description, statusText].filter(Boolean).join(', ')}
      onPress={props.onToggleSelect}
      style={styles.row}>
      {content}
    </Pressable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

/** The card of one basket, or of all Ridir baskets. */
export function MultiCartItem(props: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {title, subtotal, originalSubtotal, canViewBasket} = props;
  const viewBasket = text('hub_view_basket', 'View basket');
  return (
    <View style={styles.card}>
      <Heading {...props} />
      <View style={styles.thumbnails}>
        {props.productImages.map((picture, index) => (
          <Picture key={index} source={picture} style={styles.thumbnail} />
        ))}
        <CircleButtonV2
          iconName="add-line"
          iconColor={colors.primary}
          accessibilityLabel={`${text('hub_add_more', 'Add more')}: ${title}`}
          onPress={props.onAddMore}
        />
      </View>
      <View style={[styles.row, styles.subtotal]}>
        <CustomText type="P2" color={colors.TextUnselected} style={styles.names}>
          {text('hub_subtotal', 'Subtotal')}
        </CustomText>
        {cents(originalSubtotal) > cents(subtotal) && (
          <CustomText type="P3" del color={colors.TextUnselected}>
            {currency(originalSubtotal, {cents: true})}
          </CustomText>
        )}
        <CustomText type="P1_BOLD" color={colors.TextSelected}>
          {currency(subtotal, {cents: true})}
        </CustomText>
      </View>
      {props.showTakeawayHint && (
        <CustomText type="P3" color={colors.TextUnselected}>
          {text(
            'hub_takeaway_hint',
            'Takeaway orders are placed on their own. Open the basket to check out.',
          )}
        </CustomText>
      )}
      <ButtonV2
        variant="secondary"
        size="small"
        accessibilityLabel={`${viewBasket}: ${title}`}
        disabled={!canViewBasket}
        onPress={props.onViewBasket}
        style={!canViewBasket && styles.dimmed}>
        {viewBasket}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: hp(12), padding: wp(16), borderRadius: normalize(20), backgroundColor: colors.white},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(10)},
  logos: {flexDirection: 'row'},
  logo: {
    width: wp(40),
    height: wp(40),
    borderRadius: wp(20),
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.background,
  },
  overlapping: {marginStart: -wp(12)},
  names: {flex: 1},
  takeaway: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    paddingHorizontal: wp(8),
    paddingVertical: hp(4),
    borderRadius: wp(12),
    backgroundColor: colors.app.pearls.card2,
  },
  thumbnails: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: wp(8)},
  thumbnail: {
    width: wp(44),
    height: wp(44),
    borderRadius: normalize(12),
    backgroundColor: colors.background,
  },
  subtotal: {
    paddingTop: hp(12),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
  },
  dimmed: {opacity: 0.4},
});
