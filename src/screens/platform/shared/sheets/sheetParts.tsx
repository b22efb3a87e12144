import {StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageFooter} from '@/components/PageFooter';
import {BORDER, colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

export function ModalFooter({hasSelection, onApply}: {hasSelection: boolean; onApply: () => void}) {
  const text = useText();
  return (
    <PageFooter isFlat>
      <ButtonV2
        disabled={!hasSelection}
        onPress={onApply}
        style={[styles.apply, !hasSelection && styles.off]}
        labelStyle={!hasSelection && styles.offLabel}>
        {text('apply_for_cuisines')}
      </ButtonV2>
    </PageFooter>
  );
}

const styles = StyleSheet.create({
  apply: {height: 56},
  off: {backgroundColor: BORDER, opacity: 1},
  offLabel: {color: colors.secondary.light},
});
