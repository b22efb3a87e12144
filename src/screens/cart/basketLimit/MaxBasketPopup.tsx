import {StyleSheet, View} from 'react-native';
import {shallowEqual} from 'react-redux';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {Picture} from '@/components/Picture';
import {useRowGuard} from '@/components/secondPress';
import {Sheet} from '@/components/Sheet';
import {SheetScroll} from '@/components/sheet/SheetScroll';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CartBasket} from '@/records/cart';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hideMaxBasketPopup} from '@/store/modal/modalSlice';
import {getPlatformCartMode} from '@/store/multiCart/cartModes';
import {selectAllBaskets} from '@/store/multiCart/selectors';
import type {RootState} from '@/store/store';
import {productImageValidation, toImageUrl} from '@/utils/pictures';
import {hp, normalize, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {freeBasket} from './freeBasket';

const THUMBNAILS = 4;

/** It is mounted for the whole app: while closed it does not follow the baskets. */
const selectCountingBaskets = (state: RootState) =>
  selectAllBaskets(state).filter(
    basket =>
      state.modal.maxBasketPopupVisible &&
      getPlatformCartMode(state, basket.platform_id) === 'multiPlatform',
  );

function LimitedBasket({basket}: {basket: CartBasket}) {
  const dispatch = useAppDispatch();
  const text = useText();
  const base = useAppSelector(state => state.splash.splashData.image_url);
  const {logo, vendor_name = ''} = basket.vendor_info;
  const pictures = basket.items
    .slice(0, THUMBNAILS)
    .map(line => toImageUrl(productImageValidation(line.product_img), base))
    .filter(Boolean);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Picture source={toImageUrl(logo, base) || null} style={styles.tile} />
        <CustomText type="P1_BOLD" line={1} color={colors.TextSelected} style={styles.name}>
          {vendor_name}
        </CustomText>
        <CircleButtonV2
          variant="error"
          iconName="delete-bin-line"
          accessibilityLabel={`${text('delete', 'Delete')}: ${vendor_name}`}
          onPress={() => dispatch(freeBasket(basket.basket_id))}
        />
      </View>
      {pictures.length > 0 && (
        <View style={styles.row}>
          {pictures.map((picture, index) => (
            <Picture key={index} source={picture} style={styles.tile} />
          ))}
        </View>
      )}
    </View>
  );
}

/** Comes up when an add would open one cross-vertical basket too many. */
export default function MaxBasketPopup() {
  const dispatch = useAppDispatch();
  const text = useText();
  const isOpen = useAppSelector(state => state.modal.maxBasketPopupVisible);
  const baskets = useAppSelector(selectCountingBaskets, shallowEqual);
  useRowGuard(baskets.length);
  const hide = () => void dispatch(hideMaxBasketPopup());
  const title = text('too_many_baskets', 'Too many baskets');

  const header = (
    <View style={styles.header}>
      <CustomText type="H4" accessibilityRole="header" color={colors.TextSelected}>
        {title}
      </CustomText>
      <CustomText type="P2" color={colors.TextUnselected}>
        {text(
          'too_many_baskets_description',
          'Please delete one or more baskets before adding new ones.',
        )}
      </CustomText>
    </View>
  );
  const footer = (
    <PageFooter isFlat>
      <ButtonV2 size="medium" onPress={hide}>
        {text('done', 'Done')}
      </ButtonV2>
    </PageFooter>
  );
  return (
    <Sheet
      isOpen={isOpen}
      // It comes up under a plus that is often pressed several times, and a bin asks nothing.
      asks
      onClose={cause => cause !== 'overlay' && hide()}
      label={title}
      height={SCREEN_HEIGHT * 0.93}
      header={header}
      footer={footer}>
      <SheetScroll contentContainerStyle={styles.list}>
        {baskets.map(basket => (
          <LimitedBasket key={basket.basket_id} basket={basket} />
        ))}
      </SheetScroll>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  header: {gap: hp(4), padding: wp(20), paddingTop: hp(12)},
  list: {gap: hp(12), paddingHorizontal: wp(20)},
  card: {
    gap: hp(12),
    padding: wp(12),
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: normalize(20),
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(10)},
  name: {flex: 1},
  tile: {
    width: wp(44),
    height: wp(44),
    borderRadius: normalize(12),
    backgroundColor: colors.background,
  },
});
