import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';

import type {RideChatMessage} from './ChatView';
import {entering} from './Message';

/** Both sides alike, with a picture each and the time below the bubble. */
export function MessageDesign2({message, isFromUser, time, isSystemMessage}: RideChatMessage) {
  if (isSystemMessage) {
    return (
      <CustomText type="P3" textAlign="center" color={colors.text.disable}>
        {message}
      </CustomText>
    );
  }
  const textAlign = isFromUser ? 'right' : 'left';
  return (
    <Animated.View entering={entering(isFromUser)} style={[styles.row, isFromUser && styles.own]}>
      <View style={styles.avatar} />
      <View style={styles.column}>
        <View style={styles.bubble}>
          <CustomText type="P2" textAlign={textAlign} color={colors.TextSelected}>
            {message}
          </CustomText>
        </View>
        <CustomText type="P4" textAlign={textAlign} color={colors.text.disable}>
          {time}
        </CustomText>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  own: {flexDirection: 'row-reverse'},
  avatar: {width: 40, height: 40, borderRadius: 20, backgroundColor: colors.border},
  column: {maxWidth: '80%', gap: 4},
  bubble: {padding: 16, borderRadius: 24, backgroundColor: colors.grey.light},
});
