import type {ComponentProps} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Coverable} from '@/components/Coverable';

import {Input} from './Input';

type Props = Pick<ComponentProps<typeof Input>, 'error' | 'outline'> & {
  label: string;
  value: string;
  onPress: () => void;
};

/** Looks like the `Input`s beside it, and opens a picker in place of the keyboard. */
export const PickerInput = ({label, value, onPress, ...look}: Props) => (
  <View>
    <Coverable isCovered>
      <Input label={label} value={value} editable={false} {...look} />
    </Coverable>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={value ? `${label}, ${value}` : label}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
  </View>
);
