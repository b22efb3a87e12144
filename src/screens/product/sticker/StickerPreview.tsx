import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectConfigFromSplash} from '@/store/splash/stampsConfig';
import {normalize, SCREEN_HEIGHT} from '@/utils/sizing';

const PREVIEW_HEIGHT = SCREEN_HEIGHT * 0.4;

type Props = {displayName: string; message: string; vendorLogo?: string; height?: number};

/** The cup as it will look. */
export function StickerPreview({displayName, message, vendorLogo, height = PREVIEW_HEIGHT}: Props) {
  const text = useText();
  const cup = useAppSelector(state => selectConfigFromSplash(state).custom_sticker_cup);
  return (
    <View testID="sticker_preview" style={[styles.box, {height}]}>
      <Picture source={cup} resizeMode="contain" style={StyleSheet.absoluteFill} />
      <View style={styles.sticker}>
        {vendorLogo ? <Picture source={vendorLogo} style={styles.logo} /> : null}
        <CustomText type="P3_BOLD" line={1} textAlign="center">
          {displayName.trim() || text('sticker_name_sample', '[Your Name]')}
        </CustomText>
        <CustomText type="P5" fontSize={10} lineHeight={14} line={2} textAlign="center">
          {message.trim() || text('sticker_message_sample', '[Greeting Message]')}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: normalize(24),
    overflow: 'hidden',
    backgroundColor: '#F7EFE6',
  },
  sticker: {
    gap: 2,
    width: 130,
    maxHeight: 120,
    marginTop: 28,
    paddingTop: 12,
    paddingBottom: 16,
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  logo: {alignSelf: 'center', width: 28, height: 28, marginBottom: 2, borderRadius: 8},
});
