import {VudivFlag} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import Svg, {Path, Rect} from 'react-native-svg';

import {Segment, Segments} from '@/components/Segments';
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
  {language: 'en', name: 'English', flag: BritishFlag},
  {language: 'ar', name: 'العربية', flag: VudivFlag},
] as const;

type Props = {chosen: GreetingLanguage; onChoose: (language: GreetingLanguage) => void};

export function LanguageSwitch({chosen, onChoose}: Props) {
  return (
    <View style={styles.switch}>
      <Segments>
        {TABS.map(({language, name, flag}) => (
          <Segment
            key={language}
            label={name}
            icon={flag}
            isSelected={language === chosen}
            onPress={() => onChoose(language)}
          />
        ))}
      </Segments>
    </View>
  );
}

const styles = StyleSheet.create({
  switch: {marginHorizontal: wp(16), marginBottom: wp(8)},
  flag: {borderRadius: FLAG / 2, overflow: 'hidden'},
});
