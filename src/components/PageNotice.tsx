import {Movaro} from '@brevant/design-system';
import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs';
import {useNavigation} from '@react-navigation/native';
import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import BackArrowButton from '@/components/headers/BackArrowButton';
import {Icon} from '@/components/Icon';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {colors, PRIMARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

type Props = {
  /** The title of the page that it stands in for. */
  heading?: string;
  /** Says at a glance what is wrong with the page. */
  icon: string;
  title: string;
  message: string;
  /** What to do about it; otherwise the way back. */
  action?: {label: string; onPress: () => void};
};

/** Stands in for a whole page that cannot be shown. */
export function PageNotice({heading, icon, title, message, action}: Props) {
  const text = useText();
  const navigation = useNavigation();
  const {top} = useSafeAreaInsets();
  const covered = useTabBarSpace();
  const isTab = Boolean(useContext(BottomTabBarHeightContext));
  const hasWayBack = !isTab && navigation.canGoBack();
  return (
    <View style={[styles.page, {paddingTop: top + hp(8), paddingBottom: covered + hp(16)}]}>
      <View style={styles.header}>
        <View style={styles.side}>{hasWayBack && <BackArrowButton />}</View>
        {heading ? (
          <CustomText
            type="P1_SB"
            line={1}
            textAlign="center"
            accessibilityRole="header"
            style={styles.heading}>
            {heading}
          </CustomText>
        ) : null}
        <View style={styles.side} />
      </View>
      <View style={styles.middle}>
        <View style={styles.disc}>
          <View style={styles.tile}>
            <Movaro logoOnly size={wp(44)} color={PRIMARY} />
          </View>
          <View style={styles.mark}>
            <Icon name={icon} size={wp(20)} color={WHITE} />
          </View>
        </View>
        <CustomText type="H3" textAlign="center" accessibilityRole="header">
          {title}
        </CustomText>
        <CustomText type="P1" color={colors.TextUnselected} textAlign="center" style={styles.text}>
          {message}
        </CustomText>
        {(action || hasWayBack) && (
          <ButtonV2
            size="medium"
            style={styles.button}
            onPress={action?.onPress ?? (() => navigation.goBack())}>
            {action?.label ?? text('go_back')}
          </ButtonV2>
        )}
      </View>
    </View>
  );
}

const DISC = wp(136);
const TILE = wp(76);
const MARK = wp(34);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background, paddingHorizontal: wp(16)},
  header: {height: wp(40), flexDirection: 'row', alignItems: 'center'},
  side: {width: wp(48), alignItems: 'flex-start'},
  heading: {flex: 1},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: hp(8)},
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: hp(20),
    backgroundColor: '#EADDFB',
  },
  tile: {
    width: TILE,
    height: TILE,
    borderRadius: wp(24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: WHITE,
    boxShadow: '0 8px 24px rgba(124, 28, 218, 0.18)',
  },
  mark: {
    position: 'absolute',
    bottom: wp(18),
    end: wp(18),
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: '#EADDFB',
    backgroundColor: PRIMARY,
  },
  text: {maxWidth: wp(290)},
  button: {minWidth: wp(160), marginTop: hp(16)},
});
