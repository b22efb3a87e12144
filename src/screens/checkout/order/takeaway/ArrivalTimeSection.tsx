import {ChipPill} from '@/components/chips/ChipPill';
import {ChipRow} from '@/components/chips/ChipRow';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useNow} from '@/hooks/useNow';
import {formatDateTime} from '@/i18n/dates';

type Props = {
  title: string;
  /** Each `value` is minutes from now. */
  options: {value: number; text: string}[];
  selectedValue?: number;
  onSelect: (value: number) => void;
};

export function ArrivalTimeSection({title, options, selectedValue, onSelect}: Props) {
  const now = useNow();
  return (
    <>
      <CustomText type="H4" accessibilityRole="header" color={colors.TextSelected}>
        {title}
        {selectedValue !== undefined && (
          <CustomText type="H4" color={colors.TextUnselected}>
            {` ${formatDateTime(now + selectedValue * 60_000, 'h:mm a')}`}
          </CustomText>
        )}
      </CustomText>
      <ChipRow isInCard accessibilityRole="radiogroup">
        {options.map(({value, text}) => (
          <ChipPill
            key={value}
            accessibilityRole="radio"
            label={text}
            selected={value === selectedValue}
            onPress={() => onSelect(value)}
          />
        ))}
      </ChipRow>
    </>
  );
}
