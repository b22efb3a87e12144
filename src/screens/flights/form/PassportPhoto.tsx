import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {OptionRow} from '@/components/OptionRow';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {usePassportPhoto} from './usePassportPhoto';

type Props = {
  label: string;
  /** In base64. */
  image?: string;
  isWrong: boolean;
  onPress: () => void;
  onPicked: (image: string) => void;
  onRemove: () => void;
};

/** The photo of a passport: a place for it, and then its picture with a way to take it back. */
export function PassportPhoto({label, image, isWrong, onPress, onPicked, onRemove}: Props) {
  const text = useText();
  const photo = usePassportPhoto(onPicked);
  const ink = isWrong ? colors.danger : colors.TextUnselected;
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={() => {
          onPress();
          photo.ask();
        }}
        style={({pressed}) => [styles.tile, isWrong && styles.wrong, pressed && styles.pressed]}>
        {image ? (
          <Picture source={{uri: `data:image/jpeg;base64,${image}`}} style={styles.picture} />
        ) : (
          <>
            <Icon name="camera-line" size={wp(20)} color={ink} />
            <CustomText type="P2" line={2} color={ink} style={styles.label}>
              {label}
            </CustomText>
          </>
        )}
      </Pressable>
      {image ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${text('clear', 'Clear')}: ${label}`}
          hitSlop={10}
          onPress={onRemove}
          style={styles.remove}>
          <Icon name="close-circle-fill" size={wp(20)} color={colors.TextUnselected} />
        </Pressable>
      ) : null}
      <Sheet isOpen={photo.isAsking} title={label} onClose={photo.dismiss} onClosed={photo.goOn}>
        <SheetBody>
          <OptionRow
            isAction
            icon="camera-line"
            title={text('take_photo', 'Take a photo')}
            onPress={() => photo.choose('camera')}
          />
          <OptionRow
            isAction
            icon="gallery-line"
            title={text('select_from_gallery', 'Select from gallery')}
            onPress={() => photo.choose('library')}
          />
        </SheetBody>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: hp(55),
    paddingHorizontal: wp(16),
    borderWidth: 1,
    borderColor: colors.background,
    borderRadius: hp(28),
    backgroundColor: colors.background,
  },
  wrong: {borderColor: colors.danger},
  pressed: {opacity: 0.7},
  label: {flex: 1},
  picture: {flex: 1, height: hp(40), borderRadius: wp(8)},
  /** On a white disc: it lies on the picture's corner. */
  remove: {
    position: 'absolute',
    end: wp(6),
    top: 0,
    borderRadius: wp(10),
    backgroundColor: colors.white,
  },
});
