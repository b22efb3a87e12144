import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Picture, type ResizeMode} from '@/components/Picture';
import {useAppSelector} from '@/store/hooks';

type Props = {source?: string; resizeMode?: ResizeMode; style?: StyleProp<ViewStyle>};

/** A picture with the server's watermark behind it until it has loaded. */
export function GroceryImage({source, resizeMode, style}: Props) {
  const watermark = useAppSelector(
    state => state.splash.splashData.background_image?.watermarklogo,
  );
  const [loaded, setLoaded] = useState<string>();
  return (
    <View style={[styles.frame, style]}>
      {(!source || loaded !== source) && (
        <Picture source={watermark} style={StyleSheet.absoluteFill} />
      )}
      <Picture
        source={source}
        resizeMode={resizeMode}
        onLoad={() => setLoaded(source)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({frame: {overflow: 'hidden'}});
