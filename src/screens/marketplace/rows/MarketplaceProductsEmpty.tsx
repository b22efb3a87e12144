import {StyleSheet} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import {NOTHING_FOUND_IN} from '@/constants/emptyPlaceholders';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

export function MarketplaceProductsEmpty() {
  const placeholder = useAppSelector(
    ({splash, platform}) =>
      splash.splashData.empty_placeholders?.[NOTHING_FOUND_IN[platform.platform_id] ?? 'default'],
  );
  return <EmptyScreen placeholderObject={placeholder} containerStyle={styles.block} />;
}

const styles = StyleSheet.create({block: {minHeight: hp(420), marginBottom: wp(8)}});
