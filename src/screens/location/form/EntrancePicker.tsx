import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {TitleHeader} from '@/components/headers/TitleHeader';
import {CenterPin} from '@/components/map/CenterPin';
import {PageFooter} from '@/components/PageFooter';
import {useDismissal} from '@/components/sheet/openSheets';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {AppMap} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {Point} from '@/records/common';
import {wp} from '@/utils/sizing';

/** The house and what lies around it. */
const SPAN = {latitudeDelta: 0.0016, longitudeDelta: 0.0008};

type EntrancePickerProps = {
  title: string;
  entrance: Point;
  onPick: (entrance: Point) => void;
  onClose: () => void;
};

/** Covers the form while the customer moves the map to the door. */
export function EntrancePicker({title, entrance, onPick, onClose}: EntrancePickerProps) {
  const text = useText();
  const {top} = useSafeAreaInsets();
  const middle = useRef(entrance);
  const [isMoving, setMoving] = useState(false);
  useDismissal(true, onClose);
  return (
    <Animated.View
      entering={FadeIn.duration(160)}
      exiting={FadeOut.duration(160)}
      style={styles.cover}>
      <View style={{paddingTop: top, paddingHorizontal: wp(16)}}>
        <TitleHeader titleName={title} onPress={onClose} isDivider={false} />
      </View>
      <View style={styles.map}>
        <AppMap
          region={{...entrance, ...SPAN}}
          onMove={() => setMoving(true)}
          onSettled={({latitude, longitude}) => {
            middle.current = {latitude, longitude};
            setMoving(false);
          }}
        />
        <CenterPin isLifted={isMoving} />
      </View>
      <PageFooter isFlat>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {text('move_map_to_entrance', 'Move the map until the pin stands at your door.')}
        </CustomText>
        <ButtonV2
          onPress={() => {
            haptic('impactLight');
            onPick(middle.current);
          }}>
          {text('entrance_is_here', 'The entrance is here')}
        </ButtonV2>
      </PageFooter>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {position: 'absolute', inset: 0, backgroundColor: colors.white},
  map: {flex: 1, backgroundColor: colors.background},
});
