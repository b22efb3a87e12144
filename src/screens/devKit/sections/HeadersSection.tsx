import {TitleHeader} from '@/components/headers/TitleHeader';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';

import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';

export function HeadersSection() {
  return (
    <>
      <NavbarV3Piece />
      <TitlePiece />
    </>
  );
}

function NavbarV3Piece() {
  const {values, controls} = useControls({
    disableShadow: false,
    disableCurve: false,
    disableInset: true,
    left: oneOf('go_back', ''),
    title: 'Saved places',
    subtitle: '',
  });
  return (
    <Piece name="TopNavbarV3" ground="grey" isWide controls={controls}>
      <TopNavbarV3 {...values} />
    </Piece>
  );
}

function TitlePiece() {
  const {values, controls} = useControls({
    isNoBack: false,
    isClose: false,
    isDivider: true,
    titleName: 'Choose a time',
  });
  return (
    <Piece name="TitleHeader" controls={controls}>
      <TitleHeader {...values} onPress={() => {}} />
    </Piece>
  );
}
