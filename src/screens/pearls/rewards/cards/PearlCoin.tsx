import {memo} from 'react';
import {StyleSheet} from 'react-native';

import {Picture, type PictureProps} from '@/components/Picture';
import {isRTL} from '@/device/direction';
import {useAppSelector} from '@/store/hooks';
import {selectInViewTierDetails} from '@/store/pearls/pearlsSelectors';
import {wp} from '@/utils/sizing';

/** The small pearl of the tier in view, which stands beside a price. */
export const PearlCoin = memo(function PearlCoin({style}: {style?: PictureProps['style']}) {
  const tier = useAppSelector(selectInViewTierDetails);
  return (
    <Picture source={tier?.ui_config?.pearl_icon || tier?.image} style={[styles.coin, style]} />
  );
});

const styles = StyleSheet.create({
  coin: {
    width: wp(16),
    height: wp(16),
    borderRadius: wp(8),
    transform: [{scaleX: isRTL() ? -1 : 1}],
  },
});
