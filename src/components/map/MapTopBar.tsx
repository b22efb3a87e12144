import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {BACK_ARROW} from '@/components/headers/BackArrowButton';
import {BAR_ROW, useBarTop} from '@/components/headers/barPlace';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {MapButton} from './MapButton';

const ROW = wp(44);
const GAP = hp(8);

/** What the bar's row covers of the map, for the camera. */
export const useMapTopSpace = () => useBarTop() + (ROW + BAR_ROW) / 2;

type Props = {
  title?: string;
  subtitle?: string | null;
  /** In place of the title: a search field. */
  middle?: ReactNode;
  end?: ReactNode;
  /** Instead of going back; null leaves out the arrow. */
  onBack?: (() => void) | null;
  /** Chips below the row. They may scroll to the edges of the map. */
  children?: ReactNode;
};

/** Floats over the top of a map that fills its page. */
export function MapTopBar({title, subtitle, middle, end, onBack, children}: Props) {
  const text = useText();
  const goBack = useGoBack();
  const paddingTop = useMapTopSpace() - ROW;
  usePageTitle(title);
  return (
    <View style={[styles.bar, {paddingTop}]}>
      <View style={styles.row}>
        {onBack !== null && (
          <MapButton iconName={BACK_ARROW} label={text('go_back')} onPress={onBack ?? goBack} />
        )}
        <View style={styles.middle}>
          {middle ??
            (title ? (
              <View style={[styles.pill, shadows.floating]}>
                <CustomText
                  type="P2_BOLD"
                  line={1}
                  color={colors.TextSelected}
                  accessibilityRole="header"
                  aria-level={1}>
                  {title}
                </CustomText>
                {subtitle ? (
                  <CustomText type="P4" line={1} color={colors.TextUnselected}>
                    {subtitle}
                  </CustomText>
                ) : null}
              </View>
            ) : null)}
        </View>
        {end}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {position: 'absolute', top: 0, start: 0, end: 0, gap: GAP, pointerEvents: 'box-none'},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: ROW,
    paddingHorizontal: wp(16),
    pointerEvents: 'box-none',
  },
  middle: {flex: 1, pointerEvents: 'box-none'},
  pill: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: ROW,
    paddingHorizontal: wp(16),
    borderRadius: ROW / 2,
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
});
