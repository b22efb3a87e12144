import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {hp, wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {useFoot} from './foot';
import {useTabBarSpace} from './tabBar/useTabBarSpace';
import {shadows} from './theme/shadows';
import {useVerticalTheme} from './theme/useVerticalTheme';

type Props = {
  /** What the main button pays for, as it is shown. */
  total?: string;
  /** Struck through: the total without its discount. */
  was?: string;
  /** A few words under the total: "2 nights", "Including taxes". */
  note?: string;
  /** A coloured line along the upper edge: a discount that has been reached. */
  strip?: ReactNode;
  /** Hints above the total, as wide as the screen. */
  above?: ReactNode;
  /** At the foot of a sheet or of a white page without cards: no edge and no shadow. */
  isFlat?: boolean;
  /** The main button. Beside a total there is one; without it a second one stands below the first. */
  children: ReactNode;
};

/** The foot of a page or a sheet, with what it costs and the way on. */
export function PageFooter(props: Props) {
  const {total, was, note, strip, above, isFlat = false, children} = props;
  const {theme} = useVerticalTheme();
  const covered = useTabBarSpace();
  const paddingBottom = covered > 0 ? covered + hp(4) : hp(16);
  return (
    <View
      onLayout={useFoot()}
      style={[
        styles.footer,
        {paddingBottom},
        !isFlat && [styles.raised, shadows.footer, {backgroundColor: theme.container}],
      ]}>
      {strip ? <View style={styles.strip}>{strip}</View> : null}
      {above}
      {total === undefined ? (
        <View style={styles.buttons}>{children}</View>
      ) : (
        <View style={styles.row}>
          <View style={styles.amounts}>
            <CustomText type="H4" line={1} color={theme.text.primary} testID="footer_total">
              {total}
            </CustomText>
            {was ? (
              <CustomText type="P2" del line={1} color={theme.text.secondary}>
                {was}
              </CustomText>
            ) : null}
            {note ? (
              <CustomText type="P3" line={2} color={theme.text.secondary}>
                {note}
              </CustomText>
            ) : null}
          </View>
          <View style={styles.button}>{children}</View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {gap: hp(12), paddingTop: hp(12)},
  raised: {borderTopStartRadius: wp(32), borderTopEndRadius: wp(32)},
  strip: {marginTop: -hp(12)},
  buttons: {gap: hp(8), paddingHorizontal: wp(16)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(16), paddingHorizontal: wp(16)},
  amounts: {flex: 1, gap: 2},
  button: {minWidth: wp(168), maxWidth: '60%'},
});
