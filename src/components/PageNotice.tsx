import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs';
import {useNavigation} from '@react-navigation/native';
import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {ButtonV2} from './buttons/ButtonV2';
import {TopNavbarV3} from './headers/TopNavbarV3';
import {StateBlock} from './StateBlock';
import {useTabBarSpace} from './tabBar/useTabBarSpace';

/** Whether the bar of a page that is not there itself has an arrow. */
export function useHasWayBack() {
  const navigation = useNavigation();
  const isTab = Boolean(useContext(BottomTabBarHeightContext));
  return !isTab && navigation.canGoBack();
}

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
export function PageNotice({heading, action, ...state}: Props) {
  const text = useText();
  const navigation = useNavigation();
  const hasWayBack = useHasWayBack();
  const paddingBottom = useTabBarSpace();
  return (
    <View style={[styles.page, {paddingBottom}]}>
      <TopNavbarV3 disableShadow title={heading} left={hasWayBack && 'go_back'} />
      <StateBlock {...state}>
        {(action || hasWayBack) && (
          <ButtonV2
            size="medium"
            style={styles.button}
            onPress={action?.onPress ?? (() => navigation.goBack())}>
            {action?.label ?? text('go_back')}
          </ButtonV2>
        )}
      </StateBlock>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  button: {minWidth: wp(160), marginTop: hp(12)},
});
