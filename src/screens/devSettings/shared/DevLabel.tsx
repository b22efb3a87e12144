import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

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
    // Cuts the ribbon's ends off, or a browser could scroll the app to see them.
    <View pointerEvents="box-none" style={styles.corner}>
      <Pressable accessibilityRole="button" onPress={askToHide} style={styles.ribbon}>
        <CustomText type="P1_BOLD" color="white" textAlign="center" letterSpacing={0.5}>
          Dev
        </CustomText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    zIndex: 999,
    bottom: 0,
    end: 0,
    width: 80,
    height: 80,
    overflow: 'hidden',
  },
  ribbon: {
    position: 'absolute',
    bottom: 18,
    end: -22,
    width: 100,
    backgroundColor: 'red',
    transform: [{rotate: isRTL() ? '45deg' : '-45deg'}],
  },
});
