import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {GrowingPicture} from '@/components/images/GrowingPicture';
import Loader from '@/components/Loader';
import {BG_DEFAULT} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {TileBadge} from './TileBadge';
import {type TileProps, useTile} from './useTile';

type Props = TileProps & {size: number; isGrid?: boolean};

/** One tile of the apps grid. */
export const PlatformCell = memo(function PlatformCell({size, isGrid = false, ...tile}: Props) {
  const {face, button, isWaiting} = useTile('app', tile);
  const box = {
    width: size,
    height: size,
    borderRadius: wp(isGrid ? 28 : 22),
    backgroundColor: face.bgColor || BG_DEFAULT,
  };
  return (
    <Pressable
      {...button}
      style={({pressed}) => [
        styles.cell,
        {width: isGrid ? size : size + 2 * wp(4)},
        pressed && styles.pressed,
      ]}>
      <View>
        <View style={[styles.box, box]}>
          <GrowingPicture source={face.image} resizeMode="contain" inset={size * 0.08} />
        </View>
        <TileBadge badge={face.badge} maxWidth={size} />
      </View>
      <CustomText
        type="DM_SANS_MEDIUM_12"
        color={face.textColor || 'black'}
        textAlign="center"
        line={1}
        style={styles.label}>
        {face.name}
      </CustomText>
      {isWaiting && <Loader />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  cell: {alignItems: 'center', gap: wp(6)},
  box: {overflow: 'hidden'},
  label: {alignSelf: 'stretch'},
  pressed: {opacity: 0.75},
});
