import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import type {Tipping} from '@/records/verify';
import {typedNumber} from '@/utils/digits';

import type {TipOption} from './useTip';

type FormProps = {tipping: Tipping; onTipChange: (option: TipOption) => void};
type Props = FormProps & {showCustom: boolean; onClose: () => void};

export function ShowCustomTip({showCustom, onClose, ...form}: Props) {
  const {info} = form.tipping;
  return (
    <Sheet isOpen={showCustom} onClose={onClose} title={info?.title} subtitle={info?.sub_title}>
      <SheetBody>
        <AmountForm {...form} />
      </SheetBody>
    </Sheet>
  );
}

const AMOUNT = /^\d+(\.\d{1,2})?$/;

function AmountForm({tipping: {amounts, min_value = 1, max_value}, onTipChange}: FormProps) {
  const text = useText();
  const [entry, setEntry] = useState('');
  const value = Number(entry);
  const isValid = AMOUNT.test(entry) && value >= min_value && value <= (max_value ?? Infinity);
  const custom = amounts.at(-1);
  const save = () => isValid && custom && onTipChange({...custom, value, is_selected: true});
  return (
    <Form onSubmit={save}>
      <Input
        label={text('label_tip_amount', 'Enter Tip Amount')}
        keyboardType="number-pad"
        returnKeyType="done"
        value={entry}
        onChangeText={typed => setEntry(typedNumber(typed))}
      />
      <ButtonV2
        size="medium"
        variant={isValid ? 'primary' : 'secondary'}
        disabled={!isValid}
        onPress={save}>
        {text('SaveButton')}
      </ButtonV2>
      <CustomText type="P3" color={colors.red.tag} textAlign="center">
        {isValid
          ? ' '
          : `${text('label_price_range')} ${leftToRight(`${min_value} - ${max_value ?? '∞'}`)}`}
      </CustomText>
    </Form>
  );
}
