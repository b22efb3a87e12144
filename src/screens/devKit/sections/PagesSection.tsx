import {useNavigation} from '@react-navigation/native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Piece} from '@/screens/devKit/Piece';

/** Frames that fill the screen, and the kit on a page that rises over this one. */
export function PagesSection() {
  const {navigate} = useNavigation();
  const pages = {
    'Web page': () => navigate('Settings', {screen: 'PartnerWithUs'}),
    'Choice of country': () => navigate('Settings', {screen: 'ChooseCountry'}),
    'The kit as a modal page': () => navigate('DevKitModal'),
  };
  return (
    <Piece name="Pages">
      {Object.entries(pages).map(([name, open]) => (
        <ButtonV2 key={name} size="medium" variant="secondary" onPress={open}>
          {name}
        </ButtonV2>
      ))}
    </Piece>
  );
}
