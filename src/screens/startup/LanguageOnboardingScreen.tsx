import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {CountriesOnboarding} from './CountriesOnboarding';
import {LanguageFlag} from './LanguageFlag';
import {LANGUAGE_OPTIONS} from './languageOptions';
import {OnboardingFrame} from './OnboardingFrame';
import {useLanguageChoice} from './useLanguageChoice';

const CHEVRON = isRTL() ? 'chevron-left' : 'chevron-right';
const ARABIC_NAME_TYPE = isRTL() ? 'H4_L' : 'H4_R';

export default function LanguageOnboardingScreen() {
  const text = useText();
  const handleLanguagePress = useLanguageChoice();
  return (
    <OnboardingFrame
      illustration={<CountriesOnboarding />}
      title={text('onboarding_language_title', 'Which language do you prefer?')}
      description={text(
        'onboarding_language_description',
        'Tell us what you’re comfortable with — we’ll set the app up for you.',
      )}>
      <View>
        {LANGUAGE_OPTIONS.map((option, index) => (
          <Pressable
            key={option.code}
            accessibilityRole="button"
            accessibilityLabel={option.name}
            onPress={() => void handleLanguagePress(option)}
            style={({pressed}) => [
              styles.row,
              index > 0 && styles.separated,
              pressed && styles.pressed,
            ]}>
            <LanguageFlag language={option.code} />
            <CustomText
              type={option.code === 'ar' ? ARABIC_NAME_TYPE : 'P2_MEDIUM'}
              color={colors.TextSelected}
              style={styles.name}>
              {option.name}
            </CustomText>
            <Icon name={CHEVRON} size={24} color={colors.TextUnselected} />
          </Pressable>
        ))}
      </View>
    </OnboardingFrame>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: hp(56)},
  separated: {borderTopWidth: 1, borderTopColor: colors.border},
  pressed: {opacity: 0.6},
  name: {flex: 1},
});
