import {VudivFlag} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';
import Svg, {Path, Rect} from 'react-native-svg';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import type {Greetings} from '@/records/routes/configs';
import {wp} from '@/utils/sizing';

export type GreetingLanguage = keyof Greetings;

const FLAG = 20;
const SALTIRE = 'M0 0l36 36M36 0L0 36';
const CROSS = 'M18 0v36M0 18h36';

const BritishFlag = () => (
  <View style={styles.flag}>
    <Svg width={FLAG} height={FLAG} viewBox="0 0 36 36">
      <Rect width={36} height={36} fill="#1B3C8C" />
      <Path d={SALTIRE} stroke="#fff" strokeWidth={6} />
      <Path d={SALTIRE} stroke="#D0202E" strokeWidth={2} />
      <Path d={CROSS} stroke="#fff" strokeWidth={10} />
      <Path d={CROSS} stroke="#D0202E" strokeWidth={6} />
    </Svg>
  </View>
);

const TABS = [
  {language: 'en', name: 'English', flag: <BritishFlag />},
  {language: 'ar', name: 'العربية', flag: <VudivFlag size={FLAG} />},
] as const;

type Props = {chosen: GreetingLanguage; onChoose: (language: GreetingLanguage) => void};

export function LanguageSwitch({chosen, onChoose}: Props) {
  return (
    <View style={styles.track}>
      {TABS.map(({language, name, flag}) => (
        <Pressable
          key={language}
          accessibilityRole="button"
          aria-selected={language === chosen}
          onPress={() => onChoose(language)}
          style={[styles.tab, language === chosen && styles.raised]}>
          {flag}
          <CustomText type="P2_MEDIUM">{name}</CustomText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    marginHorizontal: wp(16),
    marginBottom: wp(8),
    padding: wp(4),
    borderRadius: 999,
    backgroundColor: colors.background,
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    height: wp(40),
    borderRadius: 999,
  },
  raised: {backgroundColor: colors.white, boxShadow: '0 2px 6px rgba(41, 48, 65, 0.12)'},
  flag: {borderRadius: FLAG / 2, overflow: 'hidden'},
});
