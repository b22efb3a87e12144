import {useNavigation} from '@react-navigation/native';

import {useCustomModal} from '@/components/feedback';
import {PlatformType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useNavigationLock} from '@/hooks/useNavigationLock';
import {useText} from '@/hooks/useText';
import type {VendorDetailsParams} from '@/navigation/params';
import type {Vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {GetPlatformName} from '@/services/platformName';
import {hasLandingPage, useOpenVendor} from '@/shop/openVendor';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {markOpened} from '@/store/multiCart/markOpened';
import type {RootState} from '@/store/store';
import {setTakeAwayId} from '@/store/vendor/vendorProductlistSlice';
import {globalValues} from '@/utils/globalValues';

import {TreasureReqLogin} from './TreasureReqLogin';

/** What both cards are told about their place. */
export type CardPlace = {
  item: Vendor;
  /** From 0, in its list. */
  index?: number;
  screenName?: string;
  /** Its list shows only vendors to collect from. */
  fromTakeAway?: boolean;
  isHorizontal?: boolean;
  /** Each card's new design: `vendorCardV2DesignEnabled`. */
  v2?: boolean;
  /** A tap on a treasure's vendor asks the guest to sign in. */
  showTreasureLoginModal?: boolean;
  /** The card lies in the treasure pop-up, which closes first. */
  fromTreasure?: boolean;
  /** After the vendor has opened. */
  onPress?: () => void;
};

type Tap = CardPlace & {isOdz?: boolean; isMovaroAI?: boolean};

const POP_UP_CLOSES_MS = 250;
const LOCK_MS = 500;

/** Not every answer says who offers take-away; a list of pick-ups holds only such vendors. */
export const opensForTakeAway = ({item, fromTakeAway = false}: CardPlace) =>
  fromTakeAway && item.has_takeaway !== 0;

export const isCoffeeStampFlow = (state: RootState) =>
  Number(state.platform.platform_id) === PlatformType.COFFEE;

const mustSignIn = ({item, showTreasureLoginModal}: Tap) =>
  showTreasureLoginModal && item.treasureId;

const openEvent = ({item, index = 0, screenName = '', fromTreasure, isHorizontal}: Tap) => ({
  'Screen Name': screenName,
  'Vendor Name': item.name_english,
  'Vendor ID': item.id,
  Zone: item.zone_id ?? '',
  Zone_name: item.zone_name ?? '',
  'Vendor Location': item.location_name ?? '',
  From: fromTreasure ? 'Treasure Popup' : isHorizontal ? 'SwimLane' : 'Vendor List',
  Position: index + 1,
  Cluster: item.cluster ?? '',
});

function recordStoreClick({item, isHorizontal}: Tap) {
  AnalyticService.recordEvent('home_click', null, {
    click_source: 'store_card',
    ui_block: isHorizontal ? 'store_card_horizontal' : 'store_card_vertical',
    target_type: 'store',
    target_id: item.vendor_id,
    target_name: item.name_english || item.name || '',
    target_vertical: item.platform_id ? GetPlatformName(item.platform_id) : '',
  });
}

type Navigation = {getParent(): Navigation | undefined} & Parameters<typeof useGo>[0];
const outermost = (navigation: Navigation): Navigation => {
  const parent = navigation.getParent();
  return parent ? outermost(parent) : navigation;
};

/** The press rules of the two cards. Their timers outlive the card: the pop-up that holds it may close. */
export function useVendorPress() {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const go = useGo();
  const openVendor = useOpenVendor(outermost(navigation));
  const lock = useNavigationLock();
  const {openModal, closeModal} = useCustomModal();

  function askToSignIn() {
    openModal({
      children: <TreasureReqLogin onClose={closeModal} />,
      primaryButton: {
        label: text('login', 'Login'),
        onPress() {
          closeModal();
          go('Auth', 'AuthPhoneLogin');
        },
      },
    });
  }

  const delayOf = (tap: Tap) => (tap.fromTreasure ? POP_UP_CLOSES_MS : 0);

  function open(tap: Tap, menuParams: Partial<VendorDetailsParams>, afterMenu?: () => void) {
    const {item, isMovaroAI} = tap;
    const takeAway = opensForTakeAway(tap);
    if (tap.v2 && tap.fromTreasure) {
      navigation.goBack();
    }
    // The assistant's chat lies over whatever vertical was open.
    const isStamp = !isMovaroAI && isCoffeeStampFlow(readState());
    if (takeAway || !isStamp) {
      dispatch(markOpened(item.id, takeAway ? 'pick-up' : 'any'));
    }
    if (takeAway) {
      dispatch(setTakeAwayId(item.id));
    }
    setTimeout(() => {
      const isMenu = !hasLandingPage(item);
      openVendor(item, openEvent(tap), {
        ...(isMovaroAI && {isMovaroAI}),
        ...(isMenu && {DesignType: item.DesignType, passedDetails: item, ...menuParams}),
        ...(isMenu && isStamp && {is_stamp: true}),
      });
      if (isMenu && !isMovaroAI) {
        afterMenu?.();
      }
      tap.onPress?.();
    }, delayOf(tap));
  }

  function pressCard(tap: Tap) {
    haptic('impactMedium');
    if (mustSignIn(tap)) {
      return askToSignIn();
    }
    const menuParams = {
      isOdz: tap.isOdz,
      treasureId: tap.item.treasureId ?? null,
      infinite_scroll_disabled: tap.item.infinite_scroll_disabled ?? false,
      ...(!tap.isMovaroAI && {takeAway: opensForTakeAway(tap)}),
    };
    lock(() => open(tap, menuParams, () => recordStoreClick(tap)), delayOf(tap) + LOCK_MS);
  }

  function pressRow(tap: Tap) {
    if (mustSignIn(tap)) {
      return askToSignIn();
    }
    const {item} = tap;
    const {treasureId, infinite_scroll_disabled} = item;
    open(
      {
        ...tap,
        item: hasLandingPage(item) ? {...item, vendor_id: item.id} : item,
        isHorizontal: false,
      },
      {treasureId, infinite_scroll_disabled},
    );
    setTimeout(
      () => {
        globalValues.isNav = false;
      },
      delayOf(tap) + LOCK_MS,
    );
  }

  return {pressCard, pressRow};
}
