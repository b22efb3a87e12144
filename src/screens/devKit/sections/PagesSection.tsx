import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PillTabs} from '@/components/PillTabs';
import {Opener, Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';

/** Frames that fill the screen, and the kit on a page that rises over this one. */
export function PagesSection() {
  const {navigate} = useNavigation();
  return (
    <>
      <PagePiece />
      <Opener
        name="Pages"
        opens={{
          'Web page': () => navigate('Settings', {screen: 'PartnerWithUs'}),
          'Choice of country': () => navigate('Settings', {screen: 'ChooseCountry'}),
          'The kit as a modal page': () => navigate('DevKitModal'),
        }}
      />
    </>
  );
}

function PagePiece() {
  const {values, controls} = useControls({
    status: oneOf('ready', 'loading', 'failed'),
    failure: 'Check your internet connection',
    isWhite: false,
    title: 'Saved places',
    subtitle: '',
  });
  const {status, failure, ...page} = values;
  return (
    <Piece name="Page" isWide controls={controls}>
      <View style={styles.page}>
        <Page
          {...page}
          load={{status, failure, retry: () => {}}}
          action={
            <ButtonV2 variant="secondary" size="xs">
              Edit
            </ButtonV2>
          }
          underBar={
            <PillTabs
              chosen="places"
              onChoose={() => {}}
              tabs={[
                {key: 'places', label: 'Places'},
                {key: 'routes', label: 'Routes'},
              ]}
            />
          }>
          <PageScroll>
            <CustomText>PageScroll, PageList or a map</CustomText>
          </PageScroll>
        </Page>
      </View>
    </Piece>
  );
}

const styles = StyleSheet.create({page: {height: 480}});
