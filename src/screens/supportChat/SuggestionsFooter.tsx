import {Spinner} from '@brevant/design-system';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PRIMARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {ChatStatus, type SupportSession} from '@/records/supportChat';

import type {Attachment} from './attachments/useAttachments';
import {Headset} from './rows/Headset';
import {Still} from './rows/MediaTile';
import {VEIL} from './rows/PlayMark';
import {GREY} from './rows/Stamp';

type Props = {
  session: SupportSession;
  isReplying: boolean;
  onReply: (reply: string) => void;
  uploading?: Attachment;
};

const AGENT_REPLIES = ['Talk to an agent', 'التحدث مع خدمة العملاء'];

/** Below the rows: quick replies, what the other side is doing, and an upload under way. */
export function SuggestionsFooter({session, isReplying, onReply, uploading}: Props) {
  const text = useText();
  const {chat_status, replyOptions, writing_now} = session;
  const replies = chat_status === ChatStatus.NO_REPLIES ? [] : replyOptions;
  const lines =
    chat_status === ChatStatus.ROUTING
      ? [text('routing_to_agent', 'Routing you to a live agent...')]
      : chat_status === ChatStatus.WITH_AGENT
        ? writing_now
        : [];
  return (
    <View style={styles.footer}>
      <View style={styles.replies}>
        {replies.map(reply => (
          <TouchableOpacity
            key={reply}
            accessibilityRole="button"
            disabled={isReplying}
            onPress={() => onReply(reply)}
            style={styles.chip}>
            {AGENT_REPLIES.includes(reply) && <Headset color={PRIMARY} />}
            <CustomText fontSize={14} lineHeight={20} color={PRIMARY} style={styles.label}>
              {reply}
            </CustomText>
          </TouchableOpacity>
        ))}
      </View>
      <View aria-live="polite">
        {lines.map(line => (
          <CustomText key={line} fontSize={13} lineHeight={20} color={GREY} textAlign="center">
            {line}
          </CustomText>
        ))}
      </View>
      {uploading && (
        <View
          aria-busy
          aria-label={text('support_chat_uploading', 'Sending')}
          style={styles.upload}>
          <View style={styles.faded}>
            <Still address={uploading.file.uri} isVideo={uploading.isVideo} />
          </View>
          <View style={styles.badge}>
            <Spinner size={20} color={WHITE} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {paddingHorizontal: 12, paddingTop: 12, paddingBottom: 30},
  replies: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: PRIMARY,
    borderRadius: 10,
    backgroundColor: '#FAF5FF',
  },
  label: {flexShrink: 1},
  upload: {alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center'},
  faded: {opacity: 0.5},
  badge: {position: 'absolute', padding: 10, borderRadius: 20, backgroundColor: VEIL},
});
