import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {List} from '@/components/List';
import {BG_DEFAULT_V2} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {HistoryCard, NoHistory} from './HistoryCard';

export default function ChallengesHistory() {
  const text = useText();
  const insets = useSafeAreaInsets();
  const history = useAppSelector(state => state.home.gift_info?.challenge_history);
  return (
    <View style={styles.page}>
      <TopNavbarV3 left="go_back" title={text('history', 'History')} />
      {history ? (
        <List
          data={history}
          recycle={false}
          keyExtractor={(_, index) => String(index)}
          renderItem={({item}) => <HistoryCard {...item} />}
          gap={hp(12)}
          contentContainerStyle={{padding: wp(16), paddingBottom: insets.bottom + wp(16)}}
        />
      ) : (
        <NoHistory />
      )}
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: BG_DEFAULT_V2}});
