import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {LoadingMark} from '@/components/LoadingMark';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {ResultCards} from '@/screens/assistant/cards/ResultCards';
import {extractMessageText} from '@/screens/assistant/rows/messageText';
import {hp, wp} from '@/utils/sizing';

import type {AssistantMessage} from '../rows/messages';

/** One row of the chat: the customer's message, or the assistant's words with their results. */
export function MessageBubble({message}: {message: AssistantMessage}) {
  const text = extractMessageText(message.content);
  const isOwn = message.role === 'user';
  return (
    <View style={styles.row}>
      {message.isLoadingText && <LoadingMark size={24} color={colors.primary} />}
      {text !== '' && (
        <View style={isOwn ? styles.own : styles.answer}>
          <CustomText type="P1" color={isOwn ? colors.white : colors.TextSelected}>
            {text}
          </CustomText>
        </View>
      )}
      {!isOwn && (
        <ResultCards
          row={message as AssistantMessage & Record<string, unknown>}
          skipAnimation={message._hasBeenDisplayed === true}
          layoutRtl={isRTL()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {gap: hp(12)},
  own: {
    alignSelf: 'flex-end',
    maxWidth: '80%',
    marginHorizontal: wp(16),
    paddingVertical: hp(10),
    paddingHorizontal: wp(16),
    borderRadius: wp(20),
    borderBottomEndRadius: wp(4),
    backgroundColor: colors.primary,
  },
  answer: {marginHorizontal: wp(16)},
});
