import {useNavigation} from '@react-navigation/native';
import {Pressable, StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import {WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {useOPSettings} from '@/screens/shoppingList/shared/useOPSettings';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, wp} from '@/utils/sizing';

type Props = {
  banner_image?: string;
  vendorId?: number;
  /** The older list, which opens where the shopping lists are switched off. */
  navigateTo?: 'GROCERY_SHOPPING_LIST';
  /** It lies in a card already. */
  fromLanding?: boolean;
};

export function ShoppingListBanner(props: Props) {
  const {banner_image, vendorId, navigateTo, fromLanding = false} = props;
  const text = useText();
  const go = useGo();
  const navigation = useNavigation();
  const {isEnabled} = useOPSettings();
  if (!banner_image) {
    return null;
  }

  function open() {
    if (!navigateTo) {
      return;
    }
    haptic('impactLight');
    AnalyticService.recordEvent('Shopping List Banner Clicked', null, {vendorId, navigateTo});
    if (isEnabled) {
      navigation.navigate('shopping_list', {vendorId, entry_point: 'banner'});
    } else {
      go('Common', navigateTo, props);
    }
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text('shopping_list_banner', 'Write a shopping list')}
      onPress={open}
      style={[styles.frame, !fromLanding && styles.card]}>
      <Picture source={banner_image} priority="high" style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: {paddingHorizontal: 16},
  card: {marginBottom: 4, paddingVertical: 16, borderRadius: wp(24), backgroundColor: WHITE},
  picture: {height: hp(64), borderRadius: 16},
});
