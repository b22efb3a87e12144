import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';

import {Card} from './Card';

export {CARD_PADDING} from './Card';

/** One section of a checkout. */
export const CheckoutCard = (props: ComponentProps<typeof Card>) => (
  <Card {...props} style={styles.section} />
);

const styles = StyleSheet.create({section: {marginBottom: 8}});
