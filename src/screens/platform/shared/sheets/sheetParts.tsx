import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CloseButton} from '@/components/buttons/CloseButton';
import {CustomText} from '@/components/CustomText';
import {BORDER, colors, PRIMARY} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

type HeaderProps = {
  title: string;
  resetLabel: string;
  /** There is something to reset. */
  hasSelection: boolean;
  onReset: () => void;
  onClose: () => void;
};

export function ModalHeader({title, resetLabel, hasSelection, onReset, onClose}: HeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.side}>
        {hasSelection && (
          <Pressable accessibilityRole="button" hitSlop={12} onPress={onReset}>
            <CustomText type="P2_BOLD" color={PRIMARY}>
              {resetLabel}
            </CustomText>
          </Pressable>
        )}
      </View>
      <CustomText
        type="H4"
        line={1}
        textAlign="center"
        accessibilityRole="header"
        style={styles.title}>
        {title}
      </CustomText>
      <View style={[styles.side, styles.end]}>
        <CloseButton onPress={onClose} />
      </View>
    </View>
  );
}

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
  header: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: wp(16)},
  side: {alignItems: 'flex-start', width: wp(84)},
  end: {alignItems: 'flex-end'},
  title: {flex: 1},
  footer: {paddingHorizontal: wp(16), paddingTop: wp(12)},
  apply: {height: 56},
  off: {backgroundColor: BORDER, opacity: 1},
  offLabel: {color: colors.secondary.light},
});
