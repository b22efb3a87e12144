import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {TitleHeader} from '@/components/headers/TitleHeader';
import TopNavBarV2 from '@/components/headers/TopNavBarV2';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';

import {TopNavbarPiece} from './TopNavbarPiece';

export function HeadersSection() {
  return (
    <>
      <TopNavbarPiece />
      <NavbarV2Piece />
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

function NavbarV2Piece() {
  const {values, controls} = useControls({
    isBackEnabled: true,
    enableShadow: false,
    pageCount: false,
    fav_icon_needed: false,
    PrefixElement: oneOf('none', 'Done', 'wide'),
    title: 'Your stay',
    description: 'ID-4821',
  });
  const prefixes = {
    none: null,
    Done: (
      <ButtonV2 variant="secondary" size="xxs">
        Done
      </ButtonV2>
    ),
    wide: (
      <CustomText style={{width: '100%', paddingBottom: 16}}>Sort · Offers · Amenities</CustomText>
    ),
  };
  return (
    <Piece name="TopNavBarV2" ground="grey" isWide controls={controls}>
      <TopNavBarV2
        {...values}
        PrefixElement={prefixes[values.PrefixElement]}
        currentPage={2}
        totalPages={4}
        handleGoBack={() => {}}
      />
    </Piece>
  );
}
