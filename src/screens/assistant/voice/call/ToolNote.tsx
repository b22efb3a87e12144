import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {LoadingMark} from '@/components/LoadingMark';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import type {ToolCall} from './toolCalls';

/** What the voice has looked up while it says nothing. */
export function ToolNote({hint, isProductSearch}: ToolCall) {
  const text = useText();
  return (
    <View style={styles.row} aria-live="polite">
      <LoadingMark size={wp(18)} color={colors.primary} />
      <CustomText line={1} color={colors.TextUnselected} style={styles.words}>
        {isProductSearch && hint
          ? text('assistant_looking_for', 'Looking for: [WORDS]').replace('[WORDS]', () => hint)
          : text('assistant_voice_working', 'One moment…')}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8), marginHorizontal: wp(16)},
  words: {flexShrink: 1},
});
