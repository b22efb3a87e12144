import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {OptionRow} from '@/components/OptionRow';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {colors} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';

/** What riders ask about. Nothing leads here yet: the chat behind it has no one to answer. */
export default function RideHelpScreen() {
  const text = useText();
  const go = useGo();
  const topics = [
    text('forgot_something', 'I Forgot Something'),
    text('chat_with_customer_support', 'Chat with Customer Support'),
    text('issue_with_car', 'Issue with car'),
  ];
  return (
    <Page title={text('help', 'Help')}>
      <PageScroll>
        <Card style={styles.card}>
          {topics.map((topic, index) => (
            <Fragment key={topic}>
              {index > 0 && <View style={styles.line} />}
              <OptionRow
                title={topic}
                style={styles.row}
                onPress={() => go('RIDE_NAVIGATOR', 'RIDE_CHAT_SUPPORT')}
              />
            </Fragment>
          ))}
        </Card>
      </PageScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {gap: 0, paddingVertical: 4},
  row: {minHeight: 56},
  line: {height: 1, backgroundColor: colors.background},
});
