import {ButtonIconSecondary, semanticSpacing, typography} from '@brevant/design-system';
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {TokenText} from '@/components/TokenText';

type Props = {label: string; icon: ReactElement; onPress: () => void};

/** The button of one way to begin a list. */
export const ActionCard = ({label, icon, onPress}: Props) => (
  <View style={styles.card}>
    <ButtonIconSecondary size="lg" icon={icon} accessibilityLabel={label} onPress={onPress} />
    <TokenText type={typography.bodyS.medium} isCentred aria-hidden>
      {label}
    </TokenText>
  </View>
);

const styles = StyleSheet.create({
  card: {alignItems: 'center', minWidth: 64, gap: semanticSpacing.component.xs},
});
