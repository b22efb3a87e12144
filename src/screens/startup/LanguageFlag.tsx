import {VudivFlag} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';

import type {Language} from '@/i18n';

const SIZE = 24;

/** The flag that stands for a language. Drawn here: on the first start nothing has been loaded yet. */
export function LanguageFlag({language}: {language: Language}) {
  if (language === 'ar') {
    return <VudivFlag size={SIZE} />;
  }
  return (
    <View style={styles.circle}>
      <Svg width={SIZE} height={SIZE} viewBox="0 0 24 24">
        <Path d="M0 0h24v24H0z" fill="#012169" />
        <Path d="M0 0l24 24M24 0L0 24" stroke="#fff" strokeWidth={5} />
        <Path d="M0 0l24 24M24 0L0 24" stroke="#C8102E" strokeWidth={2} />
        <Path d="M12 0v24M0 12h24" stroke="#fff" strokeWidth={8} />
        <Path d="M12 0v24M0 12h24" stroke="#C8102E" strokeWidth={4.5} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden'},
});
