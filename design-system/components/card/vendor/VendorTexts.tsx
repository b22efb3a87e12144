import type {ComponentProps, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {semanticSpacing} from '../../../tokens/spacing';
import {rowFrom, startSide} from '../../base/sides';
import {TextBlock} from '../parts/TextBlock';
import type {CardPress} from '../parts/useCardPress';
import type {VendorCardProps} from './vendorCardProps';

export type LayoutProps = {card: VendorCardProps; press?: CardPress};

type Props = LayoutProps & {
  style?: ComponentProps<typeof TextBlock>['style'];
  children: ReactNode;
  /** Below the promotional pills. */
  footer?: ReactNode;
};

/** The title and the facts of a layout, with the promotional pills below them. */
export function VendorTexts({
  card: {labels, arabic = false},
  press,
  style,
  children,
  footer,
}: Props) {
  return (
    <TextBlock press={press} style={[styles.texts, style]}>
      {children}
      {labels && <View style={[styles.labels, rowFrom(startSide(arabic))]}>{labels}</View>}
      {footer}
    </TextBlock>
  );
}

const {component} = semanticSpacing;

const styles = StyleSheet.create({
  texts: {gap: component['2xs']},
  labels: {flexWrap: 'wrap', gap: component['2xs'], paddingTop: component['2xs']},
});
