import type {Ref} from 'react';
import {ScrollView, type ScrollViewProps} from 'react-native';

import {useStart} from './useStart';

/** A few things side by side, all of them drawn. */
export const Sideways = (props: ScrollViewProps & {ref?: Ref<ScrollView>}) => (
  <ScrollView
    horizontal
    contentOffset={useStart()}
    showsHorizontalScrollIndicator={false}
    {...props}
  />
);
