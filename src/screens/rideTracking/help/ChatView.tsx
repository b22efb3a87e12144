import {List} from '@/components/List';
import {wp} from '@/utils/sizing';

import {Message} from './Message';
import {MessageDesign2} from './MessageDesign2';

export type RideChatMessage = {
  message: string;
  isFromUser: boolean;
  /** Shown as it is. */
  time: string;
  /** A notice between the messages. */
  isSystemMessage?: boolean;
};

type Props = {
  /** Oldest first. */
  messages: RideChatMessage[];
  designType?: 1 | 2;
};

/** A conversation, opened at its newest message. */
export function ChatView({messages, designType = 1}: Props) {
  const Bubble = designType === 2 ? MessageDesign2 : Message;
  return (
    <List
      followsEnd
      recycle={false}
      data={messages}
      gap={12}
      keyExtractor={(_, index) => String(index)}
      estimatedItemSize={70}
      contentContainerStyle={{paddingVertical: 16, paddingHorizontal: wp(16)}}
      renderItem={({item}) => <Bubble {...item} />}
    />
  );
}
