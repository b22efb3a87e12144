/*
 * Gathers the playgrounds in two forms: grouped under titles for the list to draw, and flat for
 * finding one by its place. Both hold the same components, so adding a screen to a group is enough
 * to have it listed and opened.
 */
import type {Screen} from './screen';
import {BadgeScreen} from './screens/BadgeScreen';
import {ButtonIconPrimaryScreen} from './screens/ButtonIconPrimaryScreen';
import {ButtonIconSecondaryScreen} from './screens/ButtonIconSecondaryScreen';
import {ButtonPrimaryScreen} from './screens/ButtonPrimaryScreen';
import {ButtonSecondaryScreen} from './screens/ButtonSecondaryScreen';
import {CellScreen} from './screens/CellScreen';
import {CountdownRingScreen} from './screens/CountdownRingScreen';
import {DividerScreen} from './screens/DividerScreen';
import {IconsScreen} from './screens/IconsScreen';
import {InputOtpScreen} from './screens/InputOtpScreen';
import {InputScreen} from './screens/InputScreen';
import {LabelScreen} from './screens/LabelScreen';
import {PaginationDotsScreen} from './screens/PaginationDotsScreen';
import {PhoneInputScreen} from './screens/PhoneInputScreen';
import {PriceScreen} from './screens/PriceScreen';
import {ProductCardScreen} from './screens/ProductCardScreen';
import {RatingScreen} from './screens/RatingScreen';
import {SearchEntryScreen} from './screens/SearchEntryScreen';
import {SearchFieldScreen} from './screens/SearchFieldScreen';
import {SeparatorScreen} from './screens/SeparatorScreen';
import {StepperScreen} from './screens/StepperScreen';
import {ToastScreen} from './screens/ToastScreen';
import {ToolBarScreen} from './screens/ToolBarScreen';
import {TopNavigationScreen} from './screens/TopNavigationScreen';
import {VendorCardScreen} from './screens/VendorCardScreen';

type ScreenGroup = {title: string; screens: readonly Screen[]};

/**
 * The order here is the order on the page. The titles serve as React keys, so they must differ
 * between groups, and between the screens of one group. A screen belongs in one group only: the
 * lookup by identity finds just its first place.
 */
export const GROUPS: readonly ScreenGroup[] = [
  {
    title: 'Buttons',
    screens: [
      ButtonPrimaryScreen,
      ButtonSecondaryScreen,
      ButtonIconPrimaryScreen,
      ButtonIconSecondaryScreen,
    ],
  },
  {
    title: 'Inputs & Search',
    screens: [SearchFieldScreen, SearchEntryScreen, InputScreen, PhoneInputScreen, InputOtpScreen],
  },
  {title: 'Navigation', screens: [TopNavigationScreen, ToolBarScreen]},
  {
    title: 'Lists & Cards',
    screens: [CellScreen, VendorCardScreen, ProductCardScreen, BadgeScreen],
  },
  {
    title: 'Commerce',
    screens: [StepperScreen, PriceScreen, RatingScreen, LabelScreen, PaginationDotsScreen],
  },
  {title: 'Feedback', screens: [ToastScreen, CountdownRingScreen]},
  {title: 'Foundations', screens: [DividerScreen, SeparatorScreen, IconsScreen]},
];

/**
 * Derived from the groups so that the two can't drift apart. The order is kept: the buttons take 0
 * to 3, the inputs 4 to 8, and `TopNavigationScreen` follows at 9. A place holds only for this
 * order, so moving a screen changes the number it is opened by.
 */
export const SCREENS = GROUPS.flatMap(group => group.screens);
