import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs';
import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {hp} from '@/utils/sizing';

import type {CartButtonOptions} from './cartButton/buttonState';
import {PageEnd} from './cartButton/PageEnd';
import {CrossVerticalCartCTAButton} from './CrossVerticalCartCTAButton';
import {ProgressCartCTAButton} from './ProgressCartCTAButton';
import {useCurrencyLabel} from './useCurrencyLabel';
import {useProgressCartCTA} from './useProgressCartCTA';

type Props = Pick<
  CartButtonOptions,
  'VendorDetails' | 'isSearch' | 'viewCartScreenName' | 'fromHome'
> & {
  onPress?: () => void;
};

/** The cart button of a tab, just above the tab bar; outside the tabs it draws nothing. */
export default function ProgressCartFloating({
  viewCartScreenName = 'Home Page ',
  onPress,
  ...options
}: Props) {
  const currency = useCurrencyLabel();
  const tabBarHeight = useContext(BottomTabBarHeightContext);
  const cta = useProgressCartCTA({...options, viewCartScreenName});
  if (!cta.showCart || tabBarHeight === undefined) {
    return null;
  }
  return (
    <View style={[styles.layer, {paddingBottom: tabBarHeight + hp(8)}]}>
      <PageEnd />
      {cta.crossVerticalCTA ? (
        <CrossVerticalCartCTAButton
          {...cta.crossVerticalCTA}
          currency={currency}
          onPress={cta.handleCrossVerticalPressed}
        />
      ) : (
        <ProgressCartCTAButton
          {...cta}
          floating
          onPress={onPress ?? cta.handleProgressCartPressed}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    zIndex: 10,
    pointerEvents: 'box-none',
  },
});
