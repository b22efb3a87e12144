import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {DEFAULT_CURRENCY, twoDecimals} from '@/i18n/money';
import {PopupQtyFireworks} from '@/screens/product/fireworks/PopupQtyFireworks';
import {FooterBar} from '@/screens/product/footer/FooterBar';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import type {PopupQuantity} from './usePopupQuantity';

const HEIGHT = wp(48);

type Props = {
  /** Of what an add cannot do without. */
  status: 'loading' | 'failed' | 'ready';
  count: PopupQuantity;
  total: number;
  isSoldOut: boolean;
  isEditing?: boolean;
  onAdd: () => void;
  onRetry: () => void;
};

function Stepper({count}: Pick<Props, 'count'>) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const ink = (isAtEnd: boolean) => (isAtEnd ? colors.text.disable : theme.text.primary);
  return (
    <View style={[styles.stepper, {backgroundColor: theme.card}]}>
      <CircleButtonV2
        variant="transparent"
        iconName="subtract-line"
        iconColor={ink(count.quantity <= 1)}
        accessibilityLabel={text('product_one_less', 'One less')}
        onPress={count.decrease}
      />
      <CustomText type="P1_BOLD" color={theme.text.primary} aria-live="polite">
        {count.quantity}
      </CustomText>
      <CircleButtonV2
        variant="transparent"
        iconName="add-line"
        iconColor={ink(count.isAtMost)}
        accessibilityLabel={text('product_one_more', 'One more')}
        onPress={count.increase}
      />
      <PopupQtyFireworks playKey={count.increases} />
    </View>
  );
}

export function PopupFooter({status, count, total, isSoldOut, isEditing, onAdd, onRetry}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const currency = useAppSelector(state => state.splash.splashData.currency || DEFAULT_CURRENCY);

  if (status === 'loading') {
    return (
      <FooterBar>
        <Bone width="100%" height={HEIGHT} color={theme.card} />
      </FooterBar>
    );
  }
  if (status === 'failed') {
    return (
      <FooterBar note={text('something_went_wrong', 'Something went wrong')}>
        <ButtonV2 flex size="medium" icon="restart-line" onPress={onRetry}>
          {text('retry', 'Try again')}
        </ButtonV2>
      </FooterBar>
    );
  }
  const action = isEditing ? text('update', 'Update') : text('Label_add', 'Add');
  return (
    <FooterBar>
      {!isSoldOut && <Stepper count={count} />}
      <ButtonV2 flex size="medium" variant={isSoldOut ? 'secondary' : 'primary'} onPress={onAdd}>
        {isSoldOut ? text('sold_out') : `${action} · ${twoDecimals(total)} ${currency}`}
      </ButtonV2>
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  stepper: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minWidth: wp(120),
    height: HEIGHT,
    paddingHorizontal: wp(4),
    borderRadius: HEIGHT / 2,
  },
});
