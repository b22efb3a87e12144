import {useState, useTransition} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Page} from '@/components/Page';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {formatDateTime} from '@/i18n/dates';
import {hp, wp} from '@/utils/sizing';

import {ChatField} from './ChatField';
import {ChatView, type RideChatMessage} from './ChatView';

const clock = () => formatDateTime(Date.now(), 'h:mm a');

/** Shows how a chat about a ride will look. Its messages stay on the phone, and it says so. */
export default function ChatSupportScreen() {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const [typed, setTyped] = useState('');
  const [isAdding, startAdding] = useTransition();
  const care = text('customer_support', 'Customer Support');
  const [messages, setMessages] = useState<RideChatMessage[]>(() => [
    {
      message: text('ride_chat_demo', 'This is a demo: nobody reads what you write here.'),
      isFromUser: false,
      isSystemMessage: true,
      time: '',
    },
    {
      message: text('ride_chat_welcome', 'Welcome to Movaro Support!'),
      isFromUser: false,
      time: `${clock()} • ${care}`,
    },
  ]);

  const send = () => {
    const message = typed.trim();
    if (message) {
      haptic('impactLight');
      startAdding(() =>
        setMessages(earlier => [...earlier, {message, isFromUser: true, time: clock()}]),
      );
      setTyped('');
    }
  };
  return (
    <Page title={care}>
      <ChatView messages={messages} />
      <View style={[styles.bar, {paddingBottom: Math.max(bottom, hp(12))}]}>
        <ChatField
          value={typed}
          onChangeText={setTyped}
          placeholder={text('type_something', 'Type Something')}
          isWaiting={isAdding}
          onSend={send}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: {paddingTop: hp(12), paddingHorizontal: wp(16), backgroundColor: colors.white},
});
