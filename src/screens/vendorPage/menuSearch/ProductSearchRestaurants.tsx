import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {SearchInput} from '@/components/form/SearchInput';
import {BACK_ARROW} from '@/components/headers/BackArrowButton';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import type {ListRef} from '@/components/List';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {closeKeyboard} from '@/device/keys';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {ListEmptyScreen} from '@/screens/vendorPage/menu/list/ListEmptyScreen';
import {ListFailure} from '@/screens/vendorPage/menu/list/ListFailure';
import {MenuRows} from '@/screens/vendorPage/menu/list/MenuRows';
import {FlowTypeOne} from '@/screens/vendorPage/menu/placeholders/VendorPlaceholders';
import {useProgressCartListPadding} from '@/screens/vendorPage/menu/useProgressCartListPadding';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {hp, wp} from '@/utils/sizing';

import {useMenuSearch} from './useMenuSearch';

/** The search inside a restaurant's menu. What it finds is added in place. */
export default function ProductSearchRestaurants() {
  const text = useText();
  const goBack = useGoBack();
  const {theme, isPrime} = useVerticalTheme();
  const paddingTop = Math.max(useSafeAreaInsets().top, hp(16));
  const {vendor, typed, setTyped, rows, status, failure, retry} = useMenuSearch();
  const paddingBottom = useProgressCartListPadding(vendor);
  const list = useRef<ListRef>(null);
  const variant = isPrime ? 'prime' : 'secondary';

  function search(words: string) {
    setTyped(words);
    list.current?.scrollToOffset({offset: 0, animated: false});
  }

  return (
    <View style={[styles.fill, {backgroundColor: theme.background}]}>
      <FocusedStatusBar barStyle={isPrime ? 'light-content' : 'dark-content'} />
      <View style={[styles.bar, {paddingTop, backgroundColor: theme.container}]}>
        <CircleButtonV2
          variant={variant}
          iconName={BACK_ARROW}
          accessibilityLabel={text('go_back')}
          onPress={goBack}
        />
        <View style={styles.fill}>
          <SearchInput
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- the page is opened to type
            autoFocus
            autoCorrect={false}
            value={typed}
            onChangeText={search}
            placeholder={
              vendor.name_english
                ? text('menu_search_in', 'Search in [VENDOR]').replace(
                    '[VENDOR]',
                    () => vendor.name_english ?? '',
                  )
                : text('search', 'Search')
            }
            color={theme.text.primary}
            background={theme.background}
          />
        </View>
        {typed !== '' && (
          <CircleButtonV2
            variant={variant}
            iconName="close-line"
            accessibilityLabel={text('menu_search_clear', 'Clear the search')}
            onPress={() => search('')}
          />
        )}
      </View>
      <MenuRows
        ref={list}
        testID="menu_search_results"
        data={rows}
        columns={1}
        vendor={vendor}
        onScrollBeginDrag={closeKeyboard}
        contentContainerStyle={{paddingBottom}}
        ListEmptyComponent={
          status === 'loading' ? (
            <FlowTypeOne hide_page_header hideTab />
          ) : status === 'failed' ? (
            <ListFailure message={failure} onRetry={retry} />
          ) : (
            <ListEmptyScreen platform_id={vendor.platform_id} />
          )
        }
      />
      <ProgressCart VendorDetails={vendor} isSearch isPrime={isPrime} overlay />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    paddingHorizontal: wp(12),
    paddingBottom: hp(8),
  },
});
