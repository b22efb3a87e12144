import {StyleSheet, TouchableOpacity, View} from 'react-native';

import CircleIconButton from '@/components/buttons/CircleIconButton';
import {CustomText} from '@/components/CustomText';
import {BAR_END, BAR_ROW, BAR_SIDE, useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageTitle} from '@/components/headers/PageTitle';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

type Props = {
  title?: string;
  description?: string;
  onBackPress?: () => void;
  onHelpPress?: () => void;
  /** Below 0.5 the header lies over the map, and shows only its buttons. */
  backgroundOpacity?: number;
};

export function OrderTrackHeader(props: Props) {
  const {title, description, onBackPress, onHelpPress, backgroundOpacity = 1} = props;
  const text = useText();
  const paddingTop = useBarTop();
  usePageTitle(title);
  const isOverMap = backgroundOpacity < 0.5;
  const ground = isOverMap ? styles.overMap : styles.onWhite;
  const backgroundColor = `rgba(255, 255, 255, ${backgroundOpacity})`;

  return (
    <View style={[styles.header, {paddingTop, backgroundColor}]}>
      <FocusedStatusBar
        backgroundColor="transparent"
        barStyle={isOverMap ? 'light-content' : 'dark-content'}
      />
      <View style={styles.row}>
        {onBackPress && (
          <CircleIconButton
            testID="previous_page_button"
            accessibilityLabel={text('go_back')}
            iconName={isRTL() ? 'arrow-forward' : 'arrow-back'}
            iconSize={22}
            iconColor={isOverMap ? colors.black : colors.TextSelected}
            onPress={onBackPress}
            styles={[styles.back, ground]}
          />
        )}
        {isOverMap ? (
          <PageTitle title={title} />
        ) : (
          <View style={styles.titles}>
            <CustomText
              type="P1_BOLD"
              accessibilityRole="header"
              aria-level={1}
              line={1}
              textAlign="center">
              {title}
            </CustomText>
            <CustomText type="P3" line={1} textAlign="center" color={colors.secondary.light}>
              {description}
            </CustomText>
          </View>
        )}
        {onHelpPress && (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => {
              haptic('impactLight');
              onHelpPress();
            }}
            style={[styles.help, ground]}>
            <CustomText type="P2_MEDIUM">{text('help', 'Help')}</CustomText>
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1000,
    paddingBottom: BAR_END,
    borderBottomStartRadius: 24,
    borderBottomEndRadius: 24,
  },
  row: {flexDirection: 'row', alignItems: 'center', height: BAR_ROW, paddingHorizontal: BAR_SIDE},
  titles: {position: 'absolute', start: '20%', end: '20%'},
  back: {borderWidth: 0},
  help: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: wp(59),
    height: BAR_ROW,
    marginStart: 'auto',
    paddingHorizontal: 10,
    borderRadius: 25,
  },
  overMap: {backgroundColor: colors.white, ...shadows.floating},
  onWhite: {backgroundColor: colors.ListItemBG},
});
