import {useNavigation} from '@react-navigation/native';

import {Opener} from '@/screens/devKit/Piece';

/** Frames that fill the screen, and the kit on a page that rises over this one. */
export function PagesSection() {
  const {navigate} = useNavigation();
  return (
    <Opener
      name="Pages"
      opens={{
        'Web page': () => navigate('Settings', {screen: 'PartnerWithUs'}),
        'Choice of country': () => navigate('Settings', {screen: 'ChooseCountry'}),
        'The kit as a modal page': () => navigate('DevKitModal'),
      }}
    />
  );
}
