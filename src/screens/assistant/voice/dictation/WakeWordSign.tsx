/*
 * Shows a small sign with the awaited name and a button that dispatches `toggleWakeWord`. It keeps
 * no state of its own: whoever renders it decides when it is seen, and the store decides what
 * closing means.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppDispatch} from '@/store/hooks';
import {toggleWakeWord} from '@/store/movaroAI/movaroAISlice';
import {hp, wp} from '@/utils/sizing';

/** Says that the microphone is open and what it waits for, and closes it. */
export function WakeWordSign({name}: {name: string}) {
  const text = useText();
  const dispatch = useAppDispatch();
  // The name is put in after the translation is looked up, so each translation can place it where
  // its grammar needs it.
  return (
    <View style={styles.sign}>
      <Icon name="mic-line" size={wp(16)} color={colors.success} />
      <CustomText type="P3_MEDIUM" color={colors.TextUnselected}>
        {text('assistant_waits_for_name', 'Say “{{name}}” to talk').replace('{{name}}', name)}
      </CustomText>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text('assistant_stop_waiting', 'Mute the microphone')}
        hitSlop={10}
        onPress={() => dispatch(toggleWakeWord())}>
        <Icon name="close-line" size={wp(16)} color={colors.TextUnselected} />
      </Pressable>
    </View>
  );
}

/**
 * The radius is far beyond half the height, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  sign: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: wp(6),
    marginTop: hp(6),
    paddingVertical: hp(6),
    paddingHorizontal: wp(12),
    borderRadius: 100,
    backgroundColor: WHITE,
  },
});
