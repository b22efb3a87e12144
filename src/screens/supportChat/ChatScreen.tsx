import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {LoadFailure} from '@/components/LoadStates';
import {HasUsualLook} from '@/components/theme/useVerticalTheme';
import {BG_DEFAULT} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {longWaitText} from '@/services/api/errors';

import {ChatLoading, UNAVAILABLE} from './ChatLoading';
import {Conversation} from './Conversation';
import type {Transport} from './session/useChatFeed';
import {type ChatTopic, useChatStart} from './session/useChatStart';

type Props = {topic: ChatTopic; transport?: Transport; onFail?: () => void};

export function ChatScreen({topic, transport, onFail}: Props) {
  const text = useText();
  const {status, isLate, sessionId, isAboutOther, retry, switchChat} = useChatStart(
    topic,
    transport,
    onFail,
  );

  const renderBody = () => {
    if (sessionId) {
      return <Conversation key={sessionId} {...{sessionId, transport, onFail}} />;
    }
    if (status === 'ready') {
      // The back end starts no chat before the switch is confirmed, so the question stays.
      return (
        <View style={styles.question}>
          <CustomText type="P1_MEDIUM" textAlign="center">
            {text('ask_for_switch_chat_message', 'Do you want to switch the chat?')}
          </CustomText>
          <ButtonV2 onPress={switchChat}>{text('ask_for_switch_chat_confirm', 'Confirm')}</ButtonV2>
        </View>
      );
    }
    return status === 'failed' && (isLate || !onFail) ? (
      <LoadFailure
        message={isLate ? longWaitText() : text('support_chat_unavailable', UNAVAILABLE)}
        onRetry={retry}
      />
    ) : (
      <ChatLoading />
    );
  };
  return (
    <HasUsualLook value>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <TopNavbarV3
          left="go_back"
          title={text('support_chat_title', 'Customer care')}
          subtitle={
            topic.order_id && !isAboutOther
              ? text('support_chat_order', 'Order ###').replace('###', String(topic.order_id))
              : undefined
          }
        />
        {renderBody()}
      </KeyboardAvoidingView>
    </HasUsualLook>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: BG_DEFAULT},
  question: {flex: 1, justifyContent: 'center', gap: 16, padding: 32},
});
