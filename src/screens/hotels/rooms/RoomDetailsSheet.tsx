import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useDerivedValue, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Sheet} from '@/components/Sheet';
import {SheetList} from '@/components/sheet/SheetList';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {RoomGroup} from '@/records/hotel';
import {hp, wp} from '@/utils/sizing';

import {HotelRooms} from './HotelRooms';
import {type RoomChoice, roomKey} from './useRoomChoices';

type Props = {
  /** Null keeps the sheet closed. */
  group: RoomGroup | null;
  choiceOf: (group: RoomGroup) => RoomChoice;
  note: string;
  onClose: () => void;
  onSelect: (group: RoomGroup) => void;
};

/** The hint goes once the customer scrolls, and comes back at the top. */
const HIDES_AT = 30;
const SHOWS_AT = 10;

export function RoomDetailsSheet({group, choiceOf, note, onClose, onSelect}: Props) {
  const text = useText();
  const [isHintShown, setHintShown] = useState(true);
  return (
    <Sheet
      isOpen={group !== null}
      title={text('room_details', 'Room details')}
      height={hp(750)}
      backgroundColor={colors.background}
      onClose={onClose}
      onClosed={() => setHintShown(true)}>
      <View style={styles.fill}>
        <SheetList
          data={group ? [group] : []}
          keyExtractor={roomKey}
          onScroll={offset => {
            if (offset > HIDES_AT) {
              setHintShown(false);
            } else if (offset < SHOWS_AT) {
              setHintShown(true);
            }
          }}
          renderItem={({item}) => (
            <HotelRooms
              item={item}
              choice={choiceOf(item)}
              note={note}
              onSelect={() => onSelect(item)}
            />
          )}
          contentContainerStyle={styles.content}
        />
        <Hint isShown={isHintShown} />
      </View>
    </Sheet>
  );
}

function Hint({isShown}: {isShown: boolean}) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const shown = useDerivedValue(() => withTiming(isShown ? 1 : 0, {duration: 200}));
  const look = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{translateY: (1 - shown.get()) * 100}],
  }));
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.hint, shadows.floating, {bottom: bottom + hp(16)}, look]}>
      <CustomText type="P2_BOLD" color={colors.white}>
        {text('scroll_down_to_book_now', 'Scroll down to book now')}
      </CustomText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  content: {paddingHorizontal: wp(16), paddingTop: hp(4), paddingBottom: hp(72)},
  hint: {
    position: 'absolute',
    alignSelf: 'center',
    paddingVertical: hp(10),
    paddingHorizontal: wp(16),
    borderRadius: 100,
    backgroundColor: colors.TextSelected,
  },
});
