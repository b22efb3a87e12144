import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {Reveal} from '@/components/Reveal';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {useOpenFromHub} from '@/screens/pearls/hub/useOpenFromHub';
import {ForwardChevron} from '@/screens/pearls/look/ForwardChevron';
import {mirrored} from '@/screens/pearls/look/mirrored';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {selectUserPearlInfo} from '@/store/pearls/pearlsSelectors';
import {hp, wp} from '@/utils/sizing';

import {SectionTitle} from './SectionTitle';

const Card = ({title, description}: {title: number | string; description: string}) => (
  <View style={styles.card}>
    <CustomText type="AEONIK_BOLD" fontSize={wp(16)} lineHeight={wp(20)} color={pearlsTheme.text}>
      {title}
    </CustomText>
    <CustomText
      type="AEONIK_REGULAR"
      fontSize={wp(12)}
      lineHeight={wp(16)}
      color={pearlsTheme.text_secondary}>
      {description}
    </CustomText>
  </View>
);

/** The pearls that the member can spend, those about to expire and those on their way. */
export function ScoreBoard() {
  const text = useText();
  const open = useOpenFromHub();
  const {spaceSeparated} = useCurrencyFormatter();
  const {available_pearls = 0, icon} = useAppSelector(selectPearlLoyaltyData) ?? {};
  const {expiring_pearls: expiring, pending_pearls: pending} =
    useAppSelector(selectUserPearlInfo) ?? {};
  return (
    <Reveal style={styles.board}>
      <View style={styles.row}>
        <SectionTitle>{text('pearl_balance', 'Dudir Balance')}</SectionTitle>
        <CircleButtonV2
          size="xs"
          variant="default"
          Icon={ForwardChevron}
          accessibilityLabel={text('pearls_open_history', 'Show the history')}
          onPress={() =>
            open('Pearls_History', 'loyalty_hub_history_click', {source: 'score_board'})
          }
        />
      </View>
      <View style={styles.panel}>
        <View accessible style={[styles.row, styles.available]}>
          <CustomText type="AEONIK_MEDIUM" fontSize={wp(14)} lineHeight={wp(16)}>
            {text('available_for_redeem', 'Available for redeem')}
          </CustomText>
          <View style={styles.row}>
            <CustomText type="AEONIK_BLACK" fontSize={wp(20)} lineHeight={wp(24)}>
              {spaceSeparated(available_pearls)}
            </CustomText>
            <Picture source={icon} style={[styles.coin, mirrored]} />
          </View>
        </View>
        <View style={styles.cards}>
          {expiring && <Card title={expiring.value} description={expiring.subtitle} />}
          {pending && <Card title={pending.value} description={pending.subtitle} />}
        </View>
      </View>
    </Reveal>
  );
}

const styles = StyleSheet.create({
  board: {gap: hp(12), paddingHorizontal: wp(16), paddingVertical: hp(16)},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: hp(4)},
  panel: {padding: wp(4), borderRadius: wp(28), backgroundColor: pearlsTheme.surface},
  available: {padding: wp(8)},
  coin: {width: wp(24), height: wp(24), borderRadius: wp(12)},
  cards: {flexDirection: 'row', gap: hp(4)},
  card: {
    flex: 1,
    paddingHorizontal: wp(16),
    paddingVertical: hp(8),
    borderRadius: wp(24),
    backgroundColor: pearlsTheme.surface_secondary,
  },
});
