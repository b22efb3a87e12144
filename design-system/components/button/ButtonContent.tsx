import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {slotIcon} from '../base/slotIcon';
import {Spinner} from '../spinner/Spinner';

type Props = {
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  glyph: {size: number; color: string};
  spinnerColor?: string;
  loading: boolean;
  style?: StyleProp<ViewStyle>;
  /** The label. */
  children: ReactNode;
};

/**
 * The label of a button between its icons. It keeps its room under the spinner: a button that
 * changed its width would push about what stands beside it.
 */
export function ButtonContent({
  leftIcon,
  rightIcon,
  glyph,
  spinnerColor = glyph.color,
  loading,
  style,
  children,
}: Props) {
  return (
    <>
      <View aria-hidden={loading} style={[styles.row, style, loading && styles.unseen]}>
        {slotIcon(leftIcon, glyph)}
        {children}
        {slotIcon(rightIcon, glyph)}
      </View>
      {loading && (
        <View style={styles.spinner}>
          <Spinner size={glyph.size} color={spinnerColor} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: semanticSpacing.component.xs,
  },
  unseen: {opacity: 0},
  spinner: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
