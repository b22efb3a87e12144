import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ChipRow} from '@/components/chips/ChipRow';
import {CustomText} from '@/components/CustomText';
import {FormInputs} from '@/components/form/FormInputs';
import {OptionRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {useText} from '@/hooks/useText';
import {hp} from '@/utils/sizing';

import {readAmount} from './tipAmount';
import {TipPicture} from './TipPicture';

type Props = {
  title?: string;
  desc?: string;
  img?: string;
  suggestedAmounts: {label: string; value: number}[];
  /** Absent where no other amount may be given. */
  customTip?: {placeholder?: string; note?: string};
  value: number | null;
  onChange: (tip: number | null) => void;
};

/** One of the suggested amounts, or one of the customer's own. */
export function TippingDriver(props: Props) {
  const {title, desc, img, suggestedAmounts, customTip, value, onChange} = props;
  const text = useText();
  const [isCustom, setCustom] = useState(false);
  const look = (isOn: boolean) => ({
    size: 'xs' as const,
    variant: isOn ? ('dark' as const) : ('secondary' as const),
    ...chosen(isOn),
  });
  return (
    <View style={styles.picker}>
      <OptionRow
        lead={<TipPicture source={img} />}
        title={title ?? text('tip_driver', 'Tip Driver')}
        subtitle={desc ?? text('tip_driver_about', 'All tips go directly to your Rider')}
      />
      <ChipRow isInCard>
        {suggestedAmounts.map(({label, value: amount}, index) => (
          <ButtonV2
            key={index}
            {...look(!isCustom && amount === value)}
            onPress={() => {
              setCustom(false);
              onChange(amount === value ? null : amount);
            }}>
            {label}
          </ButtonV2>
        ))}
        {customTip && (
          <ButtonV2 {...look(isCustom)} onPress={() => setCustom(!isCustom)}>
            {text('custom', 'Custom')}
          </ButtonV2>
        )}
      </ChipRow>
      {isCustom && customTip && <OwnAmount {...customTip} value={value} onChange={onChange} />}
    </View>
  );
}

type OwnProps = NonNullable<Props['customTip']> & Pick<Props, 'value' | 'onChange'>;

function OwnAmount({placeholder, note, value, onChange}: OwnProps) {
  const text = useText();
  // The text as it was typed: "2." is on its way to 2.5.
  const [typed, setTyped] = useState(value ? String(value) : '');
  const hint = placeholder ?? text('tip_placeholder', 'Add your tip amount');
  return (
    <View style={styles.own}>
      <FormInputs.FilledInput
        keyboardType="decimal-pad"
        value={typed}
        placeholder={hint}
        accessibilityLabel={text('tip_placeholder', 'Add your tip amount')}
        onChangeText={next => {
          setTyped(next);
          onChange(readAmount(next));
        }}
      />
      <CustomText type="P3" textAlign="center" color={colors.TextUnselected}>
        {note ?? text('tip_note', 'Please enter price between 1 - 100')}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({picker: {gap: hp(12)}, own: {gap: hp(8)}});
