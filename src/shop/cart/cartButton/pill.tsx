import {shadowM} from '@brevant/design-system';
import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PRIMARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

export const DIM_WHITE = 'rgba(255, 255, 255, 0.7)';

export function MyBaskets({count}: {count: number}) {
  const text = useText();
  return (
    <CustomText type="P1_BOLD" color={WHITE} line={1}>
      {`${text('my_baskets', 'My baskets')}  `}
      <CustomText type="P1_BOLD" color={DIM_WHITE}>{`(${count})`}</CustomText>
    </CustomText>
  );
}

const pill = {minHeight: hp(56), borderRadius: hp(28), backgroundColor: PRIMARY};

export const pills = StyleSheet.create({
  wide: {
    ...pill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(10),
    marginHorizontal: wp(16),
    paddingHorizontal: wp(20),
  },
  floating: {
    ...pill,
    ...shadowM,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: wp(132),
    maxWidth: wp(343),
    marginHorizontal: wp(16),
    paddingHorizontal: wp(24),
  },
  filling: {flex: 1},
});
