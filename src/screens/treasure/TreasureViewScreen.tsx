import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {EmptyScreen} from '@/components/EmptyScreen';
import {Gradient} from '@/components/Gradient';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageHeading} from '@/components/headers/PageHeading';
import {List} from '@/components/List';
import {colors, WHITE} from '@/constants/palette';
import {returnTo} from '@/hooks/moves';
import {useGoBack} from '@/hooks/useGoBack';
import {useKeptVertical} from '@/hooks/useKeptVertical';
import {useText} from '@/hooks/useText';
import {useVendorFavourite} from '@/shop/useVendorFavourite';
import {GroceryItemCard} from '@/shop/vendorCard/GroceryItemCard';
import {TreasureBox} from '@/shop/vendorCard/TreasureBox';
import {useAppSelector} from '@/store/hooks';
import {selectIsTreasureRunning} from '@/store/treasure/selectors';
import {wp} from '@/utils/sizing';

import {TimerText} from './TimerText';

function Header() {
  const text = useText();
  const goBack = useGoBack();
  const {top} = useSafeAreaInsets();
  return (
    <Gradient
      colors={[colors.treasureFlotingButton, colors.primary]}
      style={[styles.header, {minHeight: top + wp(220), paddingTop: top + wp(16)}]}>
      <FocusedStatusBar barStyle="light-content" />
      <TreasureBox size={wp(84)} />
      <PageHeading type="H3" color={WHITE} textAlign="center">
        {text('treasure_deals_title', 'Treasure deals')}
      </PageHeading>
      <CustomText type="P3" color={WHITE} textAlign="center">
        {text('treasure_deals_line', 'The more you order, the more you save, until time runs out.')}
      </CustomText>
      <TimerText />
      <CircleButtonV2
        iconName="close"
        accessibilityLabel={text('close', 'Close')}
        onPress={goBack}
        style={[styles.close, {top: top + wp(12)}]}
      />
    </Gradient>
  );
}

/** The vendors of the treasure offer, under its clock. */
export default function TreasureViewScreen() {
  useKeptVertical();
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const vendors = useAppSelector(state => state.treasure.treasure?.vendors);
  const isRunning = useAppSelector(selectIsTreasureRunning);
  const v2 = useAppSelector(state => state.splash.vendorCardV2DesignEnabled);
  const favouriteAction = useVendorFavourite();
  return (
    <View style={styles.page}>
      <Header />
      {isRunning && vendors?.length ? (
        <List
          testID="treasure_vendors"
          data={vendors}
          keyExtractor={({id}) => String(id)}
          renderItem={({item, index}) => (
            <GroceryItemCard
              item={item}
              index={index}
              screenName="TreasureView"
              fromTreasure
              v2={v2}
              favouriteAction={favouriteAction}
            />
          )}
          contentContainerStyle={{paddingTop: wp(8), paddingBottom: bottom + wp(16)}}
        />
      ) : (
        <EmptyScreen
          placeholderObject={{
            title: text('treasure_ended_title', 'The treasure has ended'),
            message: text('treasure_ended_line', 'Look out for the next one on the home page.'),
            show_primary_btn: true,
            primary_btn_text: text('Home_for_menu', 'Home'),
          }}
          onPrimaryClicked={() => returnTo('Bottom', 'Home')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: WHITE},
  header: {alignItems: 'center', justifyContent: 'center', gap: wp(6), padding: wp(16)},
  close: {position: 'absolute', start: wp(16)},
});
