import {useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {isRTL} from '@/device/direction';
import {showSystemAlert} from '@/device/systemAlert';

/** Marks developer builds over every screen, until it is hidden for this run. */
export function DevLabel() {
  const [isVisible, setIsVisible] = useState(true);
  if (!isVisible) {
    return null;
  }
  const askToHide = () =>
    showSystemAlert({
      title: 'Dev Label',
      message: 'Press to hide dev label',
      buttons: [
        {text: 'Cancel', style: 'cancel'},
        {text: 'Hide', onPress: () => setIsVisible(false)},
      ],
      cancellable: true,
    });
  return (
    <Pressable accessibilityRole="button" onPress={askToHide} style={styles.ribbon}>
      <CustomText type="P1_BOLD" color="white" textAlign="center" letterSpacing={0.5}>
        Dev
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    zIndex: 999,
    bottom: 18,
    end: -22,
    width: 100,
    backgroundColor: 'red',
    transform: [{rotate: isRTL() ? '45deg' : '-45deg'}],
  },
});
