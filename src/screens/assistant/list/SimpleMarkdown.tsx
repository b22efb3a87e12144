import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {MONOSPACED} from '@/device/fonts';
import {hp, normalize, wp} from '@/utils/sizing';

import {blocksOf} from './markdown';

type Props = {text: string; style?: StyleProp<TextStyle>};

/** The few signs of markdown that the assistant writes, as native text. */
export const SimpleMarkdown = ({text, style}: Props) =>
  blocksOf(text).map((block, index) =>
    'code' in block ? (
      <View key={index} style={styles.box}>
        <CustomText style={[style, styles.letters]}>{block.code}</CustomText>
      </View>
    ) : (
      <CustomText key={index} selectable type="P1" style={style}>
        {block.runs.map((run, at) =>
          run.look ? (
            <CustomText key={at} type="P1" style={[style, LOOKS[run.look]]}>
              {run.text}
            </CustomText>
          ) : (
            run.text
          ),
        )}
      </CustomText>
    ),
  );

const styles = StyleSheet.create({
  box: {
    paddingVertical: hp(8),
    paddingHorizontal: wp(12),
    borderRadius: normalize(12),
    backgroundColor: 'rgba(0, 0, 0, 0.05)',
  },
  letters: {fontFamily: MONOSPACED},
});
const LOOKS: Record<'strong' | 'emphasis' | 'code', TextStyle> = {
  strong: {fontWeight: 'bold'},
  emphasis: {fontStyle: 'italic'},
  code: {...styles.letters, backgroundColor: 'rgba(0, 0, 0, 0.05)'},
};
