import {View} from 'react-native';

import {type Drawing, Icon} from '@/components/Icon';
import {_styles} from '@/components/theme';

/** A telephone that turns to the reader's side. */
export const Receiver: Drawing = ({size, color}) => (
  <View style={_styles.flip}>
    <Icon name="phone" size={size} color={color} />
  </View>
);
