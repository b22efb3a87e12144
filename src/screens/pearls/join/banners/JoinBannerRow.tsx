import {Forward, semanticSize} from '@brevant/design-system';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Picture} from '@/components/Picture';
import {isRTL} from '@/device/direction';
import {Glow} from '@/screens/pearls/join/intro/Glow';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {wp} from '@/utils/sizing';

type Props = {
  imageUrl: string;
  title: string;
  description: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export function JoinBannerRow({imageUrl, title, description, onPress, style}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title || description}
      activeOpacity={0.88}
      onPress={onPress}
      style={[styles.row, style]}>
      <Gradient
        colors={['#070110', '#291835', '#070110']}
        start={{x: 0, y: 0.5}}
        end={{x: 1, y: 0.5}}
        style={styles.ground}>
        <Glow
          from="bottom"
          radius="80%"
          height={100}
          stops={[
            [0, 0.85],
            [1, 0],
          ]}
          style={styles.glow}
        />
      </Gradient>
      {imageUrl ? <Picture source={imageUrl} resizeMode="contain" style={styles.picture} /> : null}
      <View style={[styles.words, !imageUrl && styles.indented]}>
        {title ? (
          <CustomText
            type={isRTL() ? 'P1_BOLD' : 'AEONIK_TRIAL_BOLD'}
            line={2}
            style={styles.title}>
            {title}
          </CustomText>
        ) : null}
        {description ? (
          <CustomText
            type={isRTL() ? 'P3' : 'AEONIK_TRIAL_REGULAR'}
            line={2}
            style={styles.description}>
            {description}
          </CustomText>
        ) : null}
      </View>
      {/* Only looks like a button: one inside another would be read out twice. */}
      <View style={styles.arrow}>
        <Forward arabic={isRTL()} size={semanticSize.icon.m} color={pearlsTheme.text} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: wp(8),
    minHeight: wp(54),
    paddingVertical: wp(4),
    paddingHorizontal: wp(8),
    borderRadius: wp(39),
    boxShadow: '0 8px 20px rgba(0, 0, 0, 0.08)',
  },
  ground: {position: 'absolute', inset: 0, overflow: 'hidden', borderRadius: wp(39)},
  glow: {inset: 0},
  picture: {width: wp(38), height: wp(38)},
  words: {flex: 1},
  indented: {paddingStart: wp(12)},
  title: {fontSize: wp(16), lineHeight: wp(20), color: pearlsTheme.text_on_dark},
  // It lies on the brightest part of the glow, where a grey cannot be read.
  description: {fontSize: wp(12), lineHeight: wp(16), color: pearlsTheme.text_on_dark},
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(38),
    height: wp(38),
    borderRadius: wp(19),
    backgroundColor: pearlsTheme.surface,
  },
});
