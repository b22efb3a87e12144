import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeInLeft, FadeInRight} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';

import type {RideChatMessage} from './ChatView';

/** The customer's messages come from their own side of the screen. */
export const entering = (isFromUser: boolean) =>
  (isFromUser === isRTL() ? FadeInLeft : FadeInRight).duration(300);

/** A bubble with its time inside; the other side has a disc for its picture. */
export const Message = memo(function Message(props: RideChatMessage) {
  const {message, isFromUser, time, isSystemMessage = false} = props;
  if (isSystemMessage) {
    return (
      <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
        {message}
      </CustomText>
    );
  }
  return (
    <Animated.View entering={entering(isFromUser)} style={[styles.row, isFromUser && styles.own]}>
      {!isFromUser && <View style={styles.avatar} />}
      <View style={[styles.bubble, isFromUser ? styles.ownBubble : styles.otherBubble]}>
        <CustomText
          type="P2"
          textAlign={isFromUser ? 'right' : 'left'}
          color={isFromUser ? colors.white : colors.TextSelected}>
          {message}
        </CustomText>
        <CustomText
          type="P4"
          textAlign={isFromUser ? 'right' : 'left'}
          color={isFromUser ? colors.white : colors.TextUnselected}>
          {time}
        </CustomText>
      </View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    alignSelf: 'flex-start',
    gap: 8,
    maxWidth: '90%',
  },
  own: {alignSelf: 'flex-end'},
  avatar: {width: 32, height: 32, borderRadius: 16, backgroundColor: colors.border},
  bubble: {flexShrink: 1, gap: 4, padding: 16, borderRadius: 24},
  ownBubble: {borderBottomEndRadius: 0, backgroundColor: colors.primary},
  otherBubble: {borderBottomStartRadius: 0, backgroundColor: colors.white},
});
