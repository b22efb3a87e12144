import type {ComponentType} from 'react';

import {ButtonsSection} from './sections/ButtonsSection';
import {CardsSection} from './sections/CardsSection';
import {ChoicesSection} from './sections/ChoicesSection';
import {ColorsSection} from './sections/ColorsSection';
import {FeedbackSection} from './sections/FeedbackSection';
import {FormsSection} from './sections/FormsSection';
import {HeadersSection} from './sections/HeadersSection';
import {HomeRowsSection} from './sections/HomeRowsSection';
import {IconsSection} from './sections/IconsSection';
import {ListingSection} from './sections/ListingSection';
import {ListsSection} from './sections/ListsSection';
import {MapSection} from './sections/MapSection';
import {PagesSection} from './sections/PagesSection';
import {EmptySection, PicturesSection} from './sections/PicturesSection';
import {SheetsSection} from './sections/SheetsSection';
import {TextsSection} from './sections/TextsSection';

/** Each shows its pieces with `Piece` and `useControls`. */
export const SECTIONS: {title: string; Section: ComponentType}[] = [
  {title: 'Headers', Section: HeadersSection},
  {title: 'Buttons', Section: ButtonsSection},
  {title: 'Forms', Section: FormsSection},
  {title: 'Cards', Section: CardsSection},
  {title: 'Choices', Section: ChoicesSection},
  {title: 'Listing', Section: ListingSection},
  {title: 'Home rows', Section: HomeRowsSection},
  {title: 'Feedback', Section: FeedbackSection},
  {title: 'Sheets', Section: SheetsSection},
  {title: 'Pages', Section: PagesSection},
  {title: 'Lists', Section: ListsSection},
  {title: 'Pictures', Section: PicturesSection},
  {title: 'Map', Section: MapSection},
  {title: 'Empty', Section: EmptySection},
  {title: 'Texts', Section: TextsSection},
  {title: 'Icons', Section: IconsSection},
  {title: 'Colours', Section: ColorsSection},
];
