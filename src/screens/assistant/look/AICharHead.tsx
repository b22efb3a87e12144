import {type StyleProp, View, type ViewStyle} from 'react-native';

import {wp} from '@/utils/sizing';

import {HeadShapes} from './headShapes';

type Props = {width?: number; height?: number; style?: StyleProp<ViewStyle>};

/** The assistant's head, at rest. */
export const AICharHead = ({width = wp(40), height = wp(40), style}: Props) => (
  <View
    aria-hidden
    style={[{width, height, alignItems: 'center', justifyContent: 'center'}, style]}>
    <HeadShapes size={Math.min(width, height)} />
  </View>
);
