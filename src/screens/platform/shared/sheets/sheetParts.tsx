import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {BORDER, colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

export function ModalFooter({hasSelection, onApply}: {hasSelection: boolean; onApply: () => void}) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.footer, {paddingBottom: Math.max(bottom, wp(16))}]}>
      <ButtonV2
        disabled={!hasSelection}
        onPress={onApply}
        style={[styles.apply, !hasSelection && styles.off]}
        labelStyle={!hasSelection && styles.offLabel}>
        {text('apply_for_cuisines')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {paddingHorizontal: wp(16), paddingTop: wp(12)},
  apply: {height: 56},
  off: {backgroundColor: BORDER, opacity: 1},
  offLabel: {color: colors.secondary.light},
});
