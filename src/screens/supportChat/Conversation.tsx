import {StyleSheet, View} from 'react-native';

import {Layer} from '@/components/LayerHost';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {ReadOut} from '@/components/ReadOut';
import {useText} from '@/hooks/useText';
import {ChatStatus} from '@/records/supportChat';

import {AttachmentSheet} from './attachments/AttachmentSheet';
import {ReviewFileModal} from './attachments/ReviewFileModal';
import {useAttachments} from './attachments/useAttachments';
import {ChatLoading, UNAVAILABLE} from './ChatLoading';
import {CustomInputToolbar} from './CustomInputToolbar';
import {answersIn, toRows} from './rows/chatRows';
import {Messages} from './rows/Messages';
import {type Transport, useChatFeed} from './session/useChatFeed';
import {useFileAddresses} from './session/useFileAddresses';
import {useSending} from './session/useSending';
import {SuggestionsFooter} from './SuggestionsFooter';
import {SupportAgent} from './SupportAgent';

type Props = {sessionId: string; transport: Transport; onFail?: () => void};

/** One running chat. Give it the session's id as its key. */
export function Conversation({sessionId, transport, onFail}: Props) {
  const text = useText();
  const {status, retry, session, items, preview, check} = useChatFeed(sessionId, transport, onFail);
  const addresses = useFileAddresses(sessionId, items);
  const sending = useSending(sessionId, items, check);
  const attachments = useAttachments(sessionId, items, check);
  const [agent] = session.agent;
  const isWithAgent = session.chat_status === ChatStatus.WITH_AGENT;
  const showTyping = (typed: string) => isWithAgent && preview(typed);

  if (status !== 'ready') {
    return status === 'silent' ? (
      <LoadFailure message={text('support_chat_unavailable', UNAVAILABLE)} onRetry={retry} />
    ) : (
      <ChatLoading />
    );
  }
  const rows = toRows(items, {sessionId, addresses});
  return (
    <View style={styles.fill}>
      {agent && <SupportAgent agent={agent} />}
      {items.length > 0 && <ReadOut lines={answersIn(rows)} />}
      <List
        followsEnd
        recycle={false}
        data={rows}
        keyExtractor={row => row.id}
        getItemType={row => row.kind}
        estimatedItemSize={70}
        renderItem={({item}) => <Messages currentMessage={item} />}
        ListFooterComponent={
          <SuggestionsFooter
            session={session}
            isReplying={sending.isReplying}
            onReply={sending.sendReply}
            uploading={attachments.uploading}
          />
        }
      />
      {(session.show_input || isWithAgent) && (
        <CustomInputToolbar
          text={sending.draft}
          onTextChanged={typed => {
            sending.setDraft(typed);
            showTyping(typed);
          }}
          onSend={() => {
            sending.sendDraft();
            showTyping('');
          }}
          onAttach={
            session.pick_file && !attachments.uploading
              ? () => attachments.setSheetOpen(true)
              : undefined
          }
        />
      )}
      <AttachmentSheet
        isOpen={attachments.isSheetOpen}
        onChoose={options => void attachments.choose(options)}
        onClose={() => attachments.setSheetOpen(false)}
        onClosed={attachments.openPicker}
      />
      {attachments.reviewed && (
        <Layer>
          <ReviewFileModal
            attachment={attachments.reviewed}
            onShare={attachments.share}
            onClose={attachments.closeReview}
          />
        </Layer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
