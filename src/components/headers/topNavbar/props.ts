import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import type {TextField} from '@/components/CustomTextInput';
import type {AppEvents} from '@/device/appEvents';

export enum TopNavbarMode {
  /** The search bar lies under the title row. */
  Column = 'column',
  /** Location and search bar share one row. */
  Row = 'row',
}

type Press = () => void;

export type BarProps = {
  title?: string;
  /** A second line under the title. */
  description?: string;
  titleColor?: string;
  /** Behind the system's bar. */
  statusBarColor?: string;
  containerStyles?: StyleProp<ViewStyle>;
  mode?: TopNavbarMode;
  /** Inside a sheet there is no system bar to keep clear of. */
  isFromModal?: boolean;
  /** The page goes on in white below: no shadow between them. */
  isFromCart?: boolean;
  fromMarket?: boolean;
  /** The challenge's widget, for a search bar in a row of its own. It leaves as the header collapses. */
  aboveSearch?: ReactNode;
  /** The app event by which the page's list tells how far it is scrolled. */
  scrollEventName?: {
    [Name in keyof AppEvents]: AppEvents[Name] extends number ? Name : never;
  }[keyof AppEvents];
};

export type LeaveProps = {
  isBackEnabled?: boolean;
  /** Instead of going back. */
  overrideBackPress?: Press | null;
  onBackPressed?: Press;
  /** A bare arrow, without its circle. */
  isNormalBack?: boolean;
  /** Leaves plainly, without the screen's own step. */
  blockBackAction?: boolean;
  /** The header of a list inside the screen: back closes the list by `hideModal`. */
  nationalitySeletion?: boolean;
  hideModal?: Press;
  /** Takes the place of the back button while things are being selected. */
  isCancelEnabled?: boolean;
  cancelText?: string;
  onCancelPressed?: Press;
};

export type ActionProps = {
  isMenuEnabled?: boolean;
  /** Shows to guests only. */
  isLoginEnabled?: boolean;
  isHelpEnabled?: boolean;
  onHelpPressed?: Press;
  onInfoPressed?: Press;
  onAddPressed?: Press;
  onShoppingListPressed?: Press;
  fav_icon_needed?: boolean;
  showTreasureStampIcon?: boolean;
  isEditEnabled?: boolean;
  editText?: string;
  editIcon?: string;
  onEditPressed?: Press;
  editDisabled?: boolean;
  /** The button deletes what is selected. */
  showEditTrash?: boolean;
};

export type LocationProps = {
  isLocationSelectionEnabled?: boolean;
  isLocationReadOnly?: boolean;
  isLocationCentered?: boolean;
  locationNameOverride?: string | null;
  /** The small line above the name. */
  locationLabel?: string | null;
  /** Lets a guest choose a place; a signed-in customer gets the saved addresses. */
  onLocationPressed?: Press;
  homeLocationUi?: boolean;
  isFromBuyAndDeliver?: boolean;
};

export type SearchProps = {
  isSearchbarEnabled?: boolean;
  onSearchPressed?: Press;
  searchPlaceHolder?: string;
  /** What is being searched for; takes the place of the hint. */
  searchWord?: string;
  /** Rolls through the words in place of the hint. */
  animatedSearchBar?: {preText?: string; suffixes?: string[]} | null;
  searchTail?: ReactNode;
  /** Turns the bar into a text field. */
  onSearchTextChange?: (text: string) => void;
  defaultValue?: string;
  showClearButton?: boolean;
  onClearClicked?: Press;
  onInputTextRef?: (field: TextField | null) => void;
  homeLocationUi?: boolean;
};

export type TopNavbarProps = BarProps & LeaveProps & ActionProps & LocationProps & SearchProps;
