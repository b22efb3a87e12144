import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {ChatAgent} from '@/records/supportChat';

import {GREY} from './rows/Stamp';

/** A tension of 40 and a friction of 5, in this package's measures. */
const SPRING = {stiffness: 230, damping: 16, mass: 1};

export function SupportAgent({agent: {avatar, name, role}}: {agent: ChatAgent}) {
  const text = useText();
  const scale = useSharedValue(0.3);
  useEffect(() => scale.set(withSpring(1, SPRING)), [scale]);
  const grown = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));
  return (
    <Animated.View style={[styles.card, grown]}>
      <Picture source={avatar} resizeMode="contain" style={styles.avatar} />
      <View style={styles.words}>
        <CustomText type="P1_MEDIUM">{name}</CustomText>
        <CustomText fontSize={13} lineHeight={20} color={GREY}>
          {text(`chat_${role.toLowerCase()}_role`)}
        </CustomText>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    marginVertical: 8,
    padding: 10,
    borderRadius: 15,
    backgroundColor: WHITE,
  },
  avatar: {width: 50, height: 50, borderRadius: 25, backgroundColor: BG_DEFAULT},
  words: {flex: 1},
});
