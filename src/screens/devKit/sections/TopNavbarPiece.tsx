import {useEffect} from 'react';

import TopNavbar, {TopNavbarMode} from '@/components/headers/TopNavbar';
import {colors} from '@/constants/palette';
import {emitAppEvent} from '@/device/appEvents';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {useAppDispatch} from '@/store/hooks';
import {setHeaderTheme} from '@/store/platform/platformSlice';
import {globalValues} from '@/utils/globalValues';

const SHOWN = {isViewable: true} as const;
const HERO = {image: 'hero', bgColor: colors.DeepPurple, textColor: '#ffffff'};
const nothing = () => {};

/** Starts as the header of a vertical's landing page. */
export function TopNavbarPiece() {
  const dispatch = useAppDispatch();
  const {values, controls} = useControls({
    'hero in view': false,
    'list scrolled': false,
    isBackEnabled: true,
    isNormalBack: false,
    isCancelEnabled: false,
    isLocationSelectionEnabled: true,
    isLocationCentered: true,
    isLocationReadOnly: false,
    homeLocationUi: false,
    isFromBuyAndDeliver: false,
    isSearchbarEnabled: true,
    'search opens a page': true,
    'search takes text': false,
    animatedSearchBar: false,
    showClearButton: false,
    onInfoPressed: false,
    isHelpEnabled: false,
    onAddPressed: false,
    onShoppingListPressed: false,
    fav_icon_needed: true,
    isMenuEnabled: false,
    showTreasureStampIcon: false,
    isLoginEnabled: false,
    isEditEnabled: false,
    showEditTrash: false,
    editDisabled: false,
    isFromCart: false,
    isFromModal: true,
    mode: oneOf(TopNavbarMode.Column, TopNavbarMode.Row),
    title: 'Orders',
    description: '',
    titleColor: '',
    statusBarColor: '',
    locationNameOverride: 'West Bay - Tower 12',
    locationLabel: 'Delivering to',
    searchPlaceHolder: 'Search for category, products and more',
  });
  const isHero = values['hero in view'];
  const isScrolled = values['list scrolled'];

  useEffect(() => {
    dispatch(setHeaderTheme(HERO));
    return () => void dispatch(setHeaderTheme(null));
  }, [dispatch]);
  useEffect(() => globalValues.toggleTopnavbar?.(isHero ? SHOWN : undefined), [isHero]);
  useEffect(() => emitAppEvent('PlatformScrollY', isScrolled ? 400 : 0), [isScrolled]);

  return (
    <Piece name="TopNavbar" ground="grey" isWide controls={controls}>
      <TopNavbar
        // A text field takes its first text, and the focus, only once.
        key={String(values['search takes text'])}
        {...values}
        titleColor={values.titleColor || undefined}
        statusBarColor={values.statusBarColor || undefined}
        locationNameOverride={values.locationNameOverride || undefined}
        animatedSearchBar={values.animatedSearchBar ? {} : null}
        scrollEventName="PlatformScrollY"
        onSearchPressed={values['search opens a page'] ? nothing : undefined}
        onSearchTextChange={values['search takes text'] ? nothing : undefined}
        onInfoPressed={values.onInfoPressed ? nothing : undefined}
        onHelpPressed={nothing}
        onAddPressed={values.onAddPressed ? nothing : undefined}
        onShoppingListPressed={values.onShoppingListPressed ? nothing : undefined}
      />
    </Piece>
  );
}
