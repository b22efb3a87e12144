import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {shadows} from '@/components/theme/shadows';
import {returnTo} from '@/hooks/moves';
import {useText} from '@/hooks/useText';
import {spaceSeparated} from '@/i18n/money';
import {CentredSpinner} from '@/screens/pearls/look/CentredSpinner';
import {ClubBar} from '@/screens/pearls/look/ClubBar';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {ExpiringBottomBar, HIDE_OFFSET} from './ExpiringBottomBar';
import {HistoryEmptyState} from './HistoryEmptyState';
import {HistoryRow, PearlAmount} from './HistoryRow';
import {buildSections} from './historyRules';
import {HistoryTabs} from './HistoryTabs';
import {useFade} from './useFade';
import {useHistory} from './useHistory';

const LIST_FADE_OFFSET = 12;

/** The pearls that a member has earned, used and lost. */
export default function Pearls_history() {
  const text = useText();
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const member = useAppSelector(selectPearlLoyaltyData);
  const {activeType, history, summary, status, failure, retry, showTab, loadMore} = useHistory();
  const rows = buildSections(history?.transactions ?? []).flatMap(({title, data}) =>
    data.map((entry, place) => ({entry, month: place === 0 ? title : undefined})),
  );
  const listFade = useFade(rows.length > 0, LIST_FADE_OFFSET);
  const failed = status === 'failed' ? <LoadFailure message={failure} onRetry={retry} /> : null;

  return (
    <View style={styles.page}>
      <ClubBar title={text('pearls_history_title', 'Dudir History')} />
      <View style={styles.balance}>
        <CustomText type="H4" color={pearlsTheme.text}>
          {text('pearls_history_balance', 'Your balance')}
        </CustomText>
        <View style={styles.pill}>
          <PearlAmount
            size="lg"
            pointsLabel={spaceSeparated(summary?.totalBalance ?? member?.available_pearls)}
            iconUri={member?.icon}
          />
        </View>
      </View>
      <HistoryTabs activeType={activeType} onChange={showTab} />
      <View style={styles.body}>
        {rows.length === 0 ? (
          (failed ?? (!history && <CentredSpinner />))
        ) : (
          <Animated.View style={[styles.body, listFade]}>
            <List
              key={activeType}
              data={rows}
              keyExtractor={({entry}) => entry.id}
              getItemType={({month}) => (month === undefined ? 'row' : 'first')}
              estimatedItemSize={wp(66)}
              renderItem={({item: {entry, month}}) => (
                <View style={month === undefined && styles.divided}>
                  {month !== undefined && (
                    <CustomText type="H4" accessibilityRole="header" style={styles.month}>
                      {month}
                    </CustomText>
                  )}
                  <HistoryRow item={entry} />
                </View>
              )}
              contentContainerStyle={{
                paddingHorizontal: wp(16),
                paddingBottom: insets.bottom + HIDE_OFFSET,
              }}
              onEndReached={loadMore}
              ListFooterComponent={failed}
            />
          </Animated.View>
        )}
        <HistoryEmptyState
          visible={Boolean(history) && rows.length === 0 && !failed}
          activeType={activeType}
          placeholder={history?.placeholder}
          onPlaceOrder={() => returnTo('Bottom', 'Home')}
          onExploreRewards={() => navigation.navigate('PEARL_REDEEM_ITEMS_LIST')}
          onHowPearlsWork={() => navigation.navigate('PEARL_HOW_IT_WORKS')}
        />
      </View>
      <ExpiringBottomBar
        visible={Boolean(summary?.expiring?.value)}
        expiring={summary?.expiring}
        pearlIconUri={member?.icon}
        bottomInset={insets.bottom}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden', backgroundColor: pearlsTheme.surface},
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: wp(16),
  },
  pill: {
    padding: wp(6),
    paddingStart: wp(14),
    borderRadius: wp(22),
    backgroundColor: pearlsTheme.surface,
    ...shadows.floating,
  },
  body: {flex: 1},
  month: {paddingTop: wp(20)},
  divided: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: pearlsTheme.surface_tertiary},
});
