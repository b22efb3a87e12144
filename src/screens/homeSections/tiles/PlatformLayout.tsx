import {memo} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {GrowingPicture} from '@/components/images/GrowingPicture';
import Loader from '@/components/Loader';
import {BG_DEFAULT} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {Badge} from '@/shop/tags/Badge';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {TileBadge} from './TileBadge';
import {type TileProps, useTile} from './useTile';

export const TILE_SIZE = wp(76.75);
/** Scaled, or four would not fit in a line of a narrow phone. */
export const SMALL_BASIS = wp(70);
export const LARGE_BASIS = SCREEN_WIDTH / 2.5;

/** Where a picture that is narrower than a large tile keeps clear of its name. */
const END_SIDE = isRTL() ? 'left' : 'right';

type Props = TileProps & {flexBasis?: number; style?: StyleProp<ViewStyle>};

/** One tile of the platform grid and the platform row. A large one has its name inside. */
export const PlatformLayout = memo(function PlatformLayout({
  flexBasis = SMALL_BASIS,
  style,
  ...tile
}: Props) {
  const text = useText();
  const {face, button, isWaiting} = useTile('platform', tile);
  const isLarge = flexBasis >= LARGE_BASIS;
  const color = face.textColor || 'black';
  const hint = tile.isMore
    ? text('home_more_hint', 'press to view more platform')
    : text('home_tile_hint', 'press to view {{name}} platform').replace('{{name}}', face.name);
  return (
    <Pressable
      {...button}
      accessibilityHint={hint}
      style={({pressed}) => [styles.tile, {flexBasis}, style, pressed && styles.pressed]}>
      <View style={[styles.box, {backgroundColor: face.bgColor || BG_DEFAULT}]}>
        <GrowingPicture
          source={face.image}
          resizeMode="contain"
          inset={isLarge ? 0 : 8}
          contentPosition={isLarge ? END_SIDE : undefined}
        />
        {isLarge && !tile.isMore && (
          <View style={styles.inside}>
            <CustomText type="P1_SB" color={color} line={1}>
              {face.name}
            </CustomText>
            {face.badge && <Badge {...face.badge} />}
          </View>
        )}
      </View>
      {!isLarge && (
        <>
          <TileBadge badge={face.badge} maxWidth={TILE_SIZE} />
          <CustomText type="P3_SB" color={color} textAlign="center" line={1}>
            {face.name}
          </CustomText>
        </>
      )}
      {isWaiting && <Loader />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  tile: {flexGrow: 1, gap: wp(4)},
  box: {height: TILE_SIZE, overflow: 'hidden', borderRadius: wp(16)},
  inside: {alignItems: 'flex-start', gap: wp(4), padding: wp(10)},
  pressed: {opacity: 0.75},
});
