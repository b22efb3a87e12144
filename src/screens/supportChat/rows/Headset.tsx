import {View} from 'react-native';

import {Icon} from '@/components/Icon';
import {isRTL} from '@/device/direction';

export const Headset = ({color}: {color: string}) => (
  <View style={{transform: [{scaleX: isRTL() ? -1 : 1}]}}>
    <Icon name="customer-service" size={18} color={color} />
  </View>
);
