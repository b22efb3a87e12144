import {semanticCornerRadius, semanticSpacing, typography} from '@brevant/design-system';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useDesignSystem} from '@/components/theme';
import {useText} from '@/hooks/useText';

type InviteReferralLabelProps = {referralCode: string; style?: StyleProp<ViewStyle>};

/** Tells a guest whose invitation led here. */
export function InviteReferralLabel({referralCode, style}: InviteReferralLabelProps) {
  const text = useText();
  const {colors, locale} = useDesignSystem();
  return (
    <View style={[styles.pill, {backgroundColor: colors['surface/brand-tint']}, style]}>
      <CustomText
        line={1}
        allowFontScaling={false}
        color={colors['text/brand']}
        style={typography.bodyS.medium[locale]}>
        {text('you_were_invited_by', 'You were invited by {{code}}').replace('{{code}}', () =>
          referralCode.trim().toUpperCase(),
        )}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: semanticSpacing.component['2xs'],
    paddingHorizontal: semanticSpacing.component.s,
    borderRadius: semanticCornerRadius.full,
  },
});
