import {StyleSheet} from 'react-native';

import {IconBadge} from '@/components/OptionRow';
import {Picture} from '@/components/Picture';

const SIZE = 40;

/** The back end's picture for a tip, or a figure. */
export const TipPicture = ({source}: {source?: string}) =>
  source ? <Picture source={source} style={styles.picture} /> : <IconBadge name="user" />;

const styles = StyleSheet.create({picture: {width: SIZE, height: SIZE, borderRadius: SIZE / 2}});
