import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import ProSvg from '@/components/icons/ProSvg';
import {colors} from '@/constants/palette';
import {Reveal} from '@/screens/pro/parts/Reveal';
import {hp, wp} from '@/utils/sizing';

const ACTION_SECTION_HEIGHT = hp(64);
const ACTION_DELAY_MS = 400;

type Props = {
  invertColor?: boolean;
  title?: string;
  description?: string;
  /** Slides out under the card: a line, and its button. */
  extra?: {text: string; action: ReactNode};
};

export function ProSubscribedDetailsCard({invertColor = false, title, description, extra}: Props) {
  const {light, lighter} = colors.app.pro;
  const [ground, circle] = invertColor ? [colors.white, light] : [light, colors.white];
  return (
    <View style={[styles.card, {backgroundColor: ground}]}>
      <View style={styles.top}>
        <View style={[styles.circle, {backgroundColor: circle}]}>
          <ProSvg width={wp(34)} height={wp(34)} />
        </View>
        <View style={styles.filling}>
          <CustomText type="H3" line={1} color={colors.TextSelected}>
            {title}
          </CustomText>
          <CustomText type="P3" line={2} color={colors.TextUnselected}>
            {description}
          </CustomText>
        </View>
      </View>
      <Reveal isOpen={extra !== undefined} delay={ACTION_DELAY_MS} height={ACTION_SECTION_HEIGHT}>
        <View style={[styles.section, {backgroundColor: lighter}]}>
          <CustomText type="P3_MEDIUM" line={2} style={styles.filling}>
            {extra?.text}
          </CustomText>
          {extra?.action}
        </View>
      </Reveal>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: 16, borderRadius: 16, overflow: 'hidden'},
  top: {flexDirection: 'row', alignItems: 'center', gap: 12, height: hp(75), paddingHorizontal: 16},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(48),
    height: wp(48),
    borderRadius: 100,
  },
  filling: {flex: 1},
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: ACTION_SECTION_HEIGHT,
    paddingHorizontal: 16,
  },
});
