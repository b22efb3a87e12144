import {ButtonSecondary, semanticSpacing, typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {TokenText} from '@/components/TokenText';
import {isRTL} from '@/device/direction';
import type {PickOptions} from '@/device/photo/types';
import {useText} from '@/hooks/useText';

export type PhotoSource = PickOptions['source'];

/** Asks where a photo is to come from. */
export function AlertContent({onChoose}: {onChoose: (source: PhotoSource) => void}) {
  const text = useText();
  return (
    <View style={styles.content}>
      <TokenText type={typography.title.section} isCentred accessibilityRole="header">
        {text('upload_an_image', 'Upload an image')}
      </TokenText>
      <TokenText type={typography.bodyS.regular} color="text/secondary" isCentred>
        {text(
          'please_select_the_source_of_the_image',
          'Create lists for the things you buy regularly and\n quickly turn them into an order',
        )}
      </TokenText>
      <ButtonSecondary
        fullWidth
        arabic={isRTL()}
        label={text('take_photo', 'Take a photo')}
        onPress={() => onChoose('camera')}
      />
      <ButtonSecondary
        fullWidth
        arabic={isRTL()}
        label={text('select_from_gallery', 'Select from gallery')}
        onPress={() => onChoose('library')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: semanticSpacing.section.xs, padding: semanticSpacing.layout.xs},
});
