import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {PopupQtyFireworks} from '@/screens/product/fireworks/PopupQtyFireworks';
import {FooterBar} from '@/screens/product/footer/FooterBar';
import {Stepper} from '@/screens/product/footer/Stepper';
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

export function PopupFooter({status, count, total, isSoldOut, isEditing, onAdd, onRetry}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const {currency} = useCurrencyFormatter();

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
      {!isSoldOut && (
        <Stepper
          quantity={count.quantity}
          isAtMost={count.isAtMost}
          height={HEIGHT}
          onDecrease={count.decrease}
          onIncrease={count.increase}>
          <PopupQtyFireworks playKey={count.increases} />
        </Stepper>
      )}
      <ButtonV2 flex size="medium" variant={isSoldOut ? 'secondary' : 'primary'} onPress={onAdd}>
        {isSoldOut
          ? text('sold_out')
          : `${action} · ${currency(total, {cents: true, codeLast: true})}`}
      </ButtonV2>
    </FooterBar>
  );
}
