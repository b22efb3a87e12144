import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';

export const SectionHeading = ({children}: {children: string}) => (
  <CustomText type="H4" accessibilityRole="header" color={colors.TextSelected}>
    {children}
  </CustomText>
);
