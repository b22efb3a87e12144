import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomTextInput} from '@/components/CustomTextInput';
import {Icon} from '@/components/Icon';
import {BG_DEFAULT, colors, PRIMARY, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';

type Props = {
  text: string;
  onTextChanged: (text: string) => void;
  onSend: () => void;
  /** Without it there is no attachment button. */
  onAttach?: () => void;
};

const GROWS_FROM_LENGTH = 15;

export function CustomInputToolbar({text: draft, onTextChanged, onSend, onAttach}: Props) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const label = text('support_chat_input', 'Type a message');
  const isEmpty = draft.trim() === '';
  return (
    <View style={[styles.bar, {paddingBottom: insets.bottom + 8}]}>
      <View style={[styles.field, draft.length < GROWS_FROM_LENGTH && styles.oneLine]}>
        {onAttach && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={text('support_chat_attach', 'Attach a photo or video')}
            hitSlop={10}
            onPress={onAttach}>
            <Icon name="attachment" color={colors.TextUnselected} />
          </TouchableOpacity>
        )}
        <CustomTextInput
          multiline
          value={draft}
          onChangeText={onTextChanged}
          placeholder={label}
          aria-label={label}
          cursorColor={PRIMARY}
          selectionColor={PRIMARY}
          style={styles.input}
        />
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={text('support_chat_send', 'Send message')}
        disabled={isEmpty}
        onPress={() => {
          haptic('impactLight');
          onSend();
        }}>
        <View style={isEmpty && styles.faded}>
          <Icon name="arrow-up-circle-fill" size={50} color={PRIMARY} />
        </View>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 8,
    borderTopWidth: 1,
    borderTopColor: '#f0f0f0',
    backgroundColor: WHITE,
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: '82%',
    minHeight: 45,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 30,
    backgroundColor: BG_DEFAULT,
  },
  oneLine: {height: 45, overflow: 'hidden'},
  input: {flex: 1, maxHeight: 120, fontSize: 15, lineHeight: 22},
  faded: {opacity: 0.4},
});
