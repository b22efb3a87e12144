import {useEffect, useState} from 'react';
import {Platform, Pressable, StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {showSystemAlert} from '@/device/systemAlert';
import {openSystemSettings} from '@/device/systemSettings';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

const DELAY_MS = 1500;
const SLIDE_MS = 350;

function Banner({dataLoaded}: {dataLoaded: boolean}) {
  const text = useText();
  const {colors} = useDesignSystem();
  const [height, setHeight] = useState(0);
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  function enable() {
    // A page cannot open the browser's settings; it can only tell the way.
    if (Platform.OS === 'web') {
      showSystemAlert({
        message: text(
          'stamps_allow_location',
          "Allow this site to use your location in your browser's settings, then open this page again.",
        ),
        buttons: [{text: text('OK', 'OK')}],
      });
    } else {
      void openSystemSettings();
    }
  }

  const isOpen = isDue && dataLoaded;
  const slide = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? height : 0, {duration: SLIDE_MS}),
  }));
  const color = colors['text/info'];
  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.window, slide]}>
      <View
        onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
        style={[styles.content, {backgroundColor: colors['surface/info']}]}>
        <Icon name="map-pin" size={wp(20)} color={color} />
        <CustomText type="P2" color={color} style={styles.words}>
          {text('turn_on_location_for_better_results', 'Turn on location for better results')}
        </CustomText>
        <Pressable
          accessibilityRole="button"
          disabled={!isOpen}
          hitSlop={8}
          onPress={enable}
          style={[styles.button, {borderColor: color}]}>
          <CustomText type="P3_BOLD" color={color}>
            {text('enable', 'Enable')}
          </CustomText>
        </Pressable>
      </View>
    </Animated.View>
  );
}

/** Asks to turn location on. It slides in late, once the page has settled. */
export function LocationPermissionBanner(props: {visible: boolean; dataLoaded: boolean}) {
  return props.visible && <Banner dataLoaded={props.dataLoaded} />;
}

const styles = StyleSheet.create({
  window: {overflow: 'hidden'},
  content: {
    position: 'absolute',
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    paddingHorizontal: wp(16),
    paddingVertical: wp(10),
  },
  words: {flex: 1},
  button: {paddingHorizontal: wp(12), paddingVertical: wp(6), borderWidth: 1, borderRadius: 100},
});
