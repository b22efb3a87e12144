import type {Screen} from './screen';
import {InputScreen} from './screens/InputScreen';
import {SearchEntryScreen} from './screens/SearchEntryScreen';
import {SearchFieldScreen} from './screens/SearchFieldScreen';

type ScreenGroup = {title: string; screens: readonly Screen[]};

export const GROUPS: readonly ScreenGroup[] = [
  {title: 'Buttons', screens: []},
  {title: 'Inputs & Search', screens: [SearchFieldScreen, SearchEntryScreen, InputScreen]},
  {title: 'Navigation', screens: []},
  {title: 'Lists & Cards', screens: []},
  {title: 'Commerce', screens: []},
  {title: 'Feedback', screens: []},
  {title: 'Foundations', screens: []},
];

export const SCREENS = GROUPS.flatMap(group => group.screens);
