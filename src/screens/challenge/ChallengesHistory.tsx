import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';

import {HistoryCard, NoHistory} from './HistoryCard';

export default function ChallengesHistory() {
  const text = useText();
  const history = useAppSelector(state => state.home.gift_info?.challenge_history);
  return (
    <Page title={text('history', 'History')}>
      {history ? (
        <PageList
          data={history}
          recycle={false}
          keyExtractor={(_, index) => String(index)}
          renderItem={({item}) => <HistoryCard {...item} />}
        />
      ) : (
        <NoHistory />
      )}
    </Page>
  );
}
