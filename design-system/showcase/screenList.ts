import type {Screen} from './screen';
import {ButtonIconPrimaryScreen} from './screens/ButtonIconPrimaryScreen';
import {ButtonIconSecondaryScreen} from './screens/ButtonIconSecondaryScreen';
import {ButtonPrimaryScreen} from './screens/ButtonPrimaryScreen';
import {ButtonSecondaryScreen} from './screens/ButtonSecondaryScreen';
import {InputOtpScreen} from './screens/InputOtpScreen';
import {InputScreen} from './screens/InputScreen';
import {PhoneInputScreen} from './screens/PhoneInputScreen';
import {SearchEntryScreen} from './screens/SearchEntryScreen';
import {SearchFieldScreen} from './screens/SearchFieldScreen';

type ScreenGroup = {title: string; screens: readonly Screen[]};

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
  {title: 'Navigation', screens: []},
  {title: 'Lists & Cards', screens: []},
  {title: 'Commerce', screens: []},
  {title: 'Feedback', screens: []},
  {title: 'Foundations', screens: []},
];

export const SCREENS = GROUPS.flatMap(group => group.screens);
