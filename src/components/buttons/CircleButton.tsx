import {StyleSheet} from 'react-native';

import {wp} from '@/utils/sizing';

import CircleIconButton, {type CircleIconButtonProps} from './CircleIconButton';

/** The larger bordered circle. */
export function CircleButton({
  styles: ownStyle,
  ...props
}: Omit<CircleIconButtonProps, 'iconSize'>) {
  return <CircleIconButton {...props} iconSize={24} styles={[styles.circle, ownStyle]} />;
}

const styles = StyleSheet.create({circle: {height: wp(44)}});
