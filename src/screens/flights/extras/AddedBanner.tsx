import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {wp} from '@/utils/sizing';

import type {Service} from './extrasChoice';

const GREEN = '#0F9B46';

/** Says that bags or meals were added. */
export const AddedBanner = ({service, label}: {service: Service; label: string}) => (
  <View accessibilityLiveRegion="polite" style={styles.banner}>
    <Icon name={service === 'baggage' ? 'luggage' : 'restaurant'} size={wp(16)} color={GREEN} />
    <CustomText type="P2_MEDIUM" color={GREEN}>
      {label}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: wp(8),
    paddingVertical: wp(8),
    paddingHorizontal: wp(16),
    borderRadius: 100,
    backgroundColor: '#EBFFF3',
  },
});
