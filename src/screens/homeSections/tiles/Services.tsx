/*
 * Draws one service tile as a pressable picture, sized by `hSize` and made lower by a small
 * `vSize`. The picture has no text beside it, so the item's `name`, or `banner_name` when the name
 * is empty, becomes the accessibility label. A press hands the whole item back to the owner, which
 * decides what happens.
 */
import {memo} from 'react';
import {Pressable, StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import {BG_DEFAULT} from '@/constants/palette';
import {type PlatformTileItem, RowKind} from '@/records/homeRows';
import {wp} from '@/utils/sizing';

type Props = Pick<PlatformTileItem, 'hSize' | 'vSize'> & {
  item: PlatformTileItem;
  onPress: (item: PlatformTileItem) => void;
  disabled?: boolean;
  /** Of its row. */
  type?: RowKind;
};

/** A service as a picture that says everything itself. */
export const Services = memo(function Services(props: Props) {
  const {item, onPress, hSize = 'large', vSize, disabled = false, type} = props;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={item.name || item.banner_name}
      disabled={disabled}
      onPress={() => onPress(item)}
      style={({pressed}) => [
        styles.tile,
        styles[hSize],
        vSize === 'small' && styles.thin,
        type === RowKind.SERVICE_GRID && styles.flush,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}>
      <Picture source={item.image} style={StyleSheet.absoluteFill} />
    </Pressable>
  );
});

/**
 * Later entries of the style array win: a small tile with a small `vSize` takes its height wp(58)
 * from `thin` over the wp(120) of `small`. For the same reason `flush` has to be applied after
 * `medium` and `thin`, or their end margin would stay.
 */
const styles = StyleSheet.create({
  tile: {height: wp(136), overflow: 'hidden', borderRadius: wp(24), backgroundColor: BG_DEFAULT},
  large: {width: wp(343)},
  medium: {width: wp(262), marginEnd: wp(10)},
  small: {width: wp(106), height: wp(120), borderRadius: wp(16)},
  thin: {height: wp(58), marginEnd: wp(6), borderRadius: wp(16)},
  flush: {marginEnd: 0},
  pressed: {opacity: 0.75},
  disabled: {opacity: 0.5},
});
