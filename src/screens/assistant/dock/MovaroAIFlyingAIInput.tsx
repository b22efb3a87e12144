import {useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Icon} from '@/components/Icon';
import {OptionRow} from '@/components/OptionRow';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors, WHITE} from '@/constants/palette';
import {useIsKeyboardOpen} from '@/hooks/useIsKeyboardOpen';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {ConversationModeButton} from './ConversationModeButton';
import {DOCK_FADE, DockSvgBackground} from './DockSvgBackground';
import {COMPOSER_LIMIT, ComposerCount, type ComposerProps, MovaroAIInput} from './MovaroAIInput';
import {type PickedImage, useImagePicker} from './useImagePicker';

type Props = ComposerProps & {
  image: PickedImage | null;
  onImageChange: (image: PickedImage | null) => void;
  isConversationModeActive?: boolean;
  /** Without it the customer cannot talk with the assistant. */
  onToggleConversationMode?: () => void;
};

/** The counter shows while this many characters are left, or fewer. */
const NEAR_LIMIT = 100;

/** Floats over the foot of the conversation: the composer, and above it what goes with the message. */
export function MovaroAIFlyingAIInput({
  image,
  onImageChange,
  isConversationModeActive = false,
  onToggleConversationMode,
  ...composer
}: Props) {
  const {bottom} = useSafeAreaInsets();
  // The keyboard covers what the phone's edge needs.
  const edge = useIsKeyboardOpen() ? 0 : bottom;
  const [size, setSize] = useState({width: 0, height: 0});
  const {value, isListening, isFinished} = composer;
  const picker = useImagePicker();
  return (
    <View
      style={[styles.shell, {paddingBottom: Math.max(edge, hp(12))}]}
      onLayout={({nativeEvent: {layout}}) => setSize(layout)}>
      <DockSvgBackground {...size} />
      {image && <Preview image={image} onRemove={() => onImageChange(null)} />}
      <MovaroAIInput
        {...composer}
        hasImage={image !== null}
        isImageComing={picker.isReading}
        start={<PhotoButton picker={picker} onPick={onImageChange} />}
        end={
          onToggleConversationMode && (
            <ConversationModeButton
              isActive={isConversationModeActive}
              onPress={onToggleConversationMode}
            />
          )
        }
      />
      {!isFinished && !isListening && value.length > COMPOSER_LIMIT - NEAR_LIMIT && (
        <ComposerCount length={value.length} style={styles.count} />
      )}
    </View>
  );
}

function Preview({image, onRemove}: {image: PickedImage; onRemove: () => void}) {
  const text = useText();
  return (
    <View style={styles.preview}>
      <Picture
        source={image.uri}
        accessibilityLabel={text('assistant_photo', 'Your photo')}
        style={styles.fill}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text('assistant_remove_photo', 'Remove the photo')}
        hitSlop={8}
        onPress={onRemove}
        style={styles.remove}>
        <Icon name="close-line" size={wp(18)} color={WHITE} />
      </Pressable>
    </View>
  );
}

type Source = 'takePhoto' | 'pickFromLibrary';

type PhotoProps = {
  picker: ReturnType<typeof useImagePicker>;
  onPick: (image: PickedImage) => void;
};

function PhotoButton({picker, onPick}: PhotoProps) {
  const text = useText();
  const [isOpen, setOpen] = useState(false);
  /** What opens once the sheet has left the screen. */
  const chosen = useRef<Source>(undefined);

  const open = async () => {
    const source = chosen.current;
    chosen.current = undefined;
    const image = source && (await picker[source]());
    if (image) {
      onPick(image);
    }
  };
  const sources: [icon: string, title: string, source: Source][] = [
    ['camera-line', text('support_chat_take_photo', 'Take a photo'), 'takePhoto'],
    ['gallery-line', text('support_chat_choose_photo', 'Choose a photo'), 'pickFromLibrary'],
  ];
  const label = text('assistant_attach', 'Attach a photo');
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-busy={picker.isPicking}
        disabled={picker.isPicking}
        onPress={() => setOpen(true)}
        style={({pressed}) => [styles.photo, (pressed || picker.isPicking) && styles.faded]}>
        <Icon name="camera-line" size={wp(22)} color={colors.TextUnselected} />
      </Pressable>
      <Sheet
        isOpen={isOpen}
        title={label}
        onClose={() => setOpen(false)}
        onClosed={() => void open()}>
        <SheetBody>
          {sources.map(([icon, title, source]) => (
            <OptionRow
              key={source}
              isAction
              icon={icon}
              iconColor={colors.primary}
              title={title}
              onPress={() => {
                chosen.current = source;
                setOpen(false);
              }}
            />
          ))}
        </SheetBody>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  shell: {flexShrink: 1, gap: hp(8), paddingTop: DOCK_FADE, paddingHorizontal: wp(12)},
  /** Gives way while the keyboard leaves little room. */
  preview: {
    flexShrink: 1,
    height: hp(200),
    minHeight: hp(48),
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.border,
  },
  fill: {flex: 1},
  remove: {
    position: 'absolute',
    top: 8,
    end: 8,
    padding: wp(6),
    borderRadius: wp(20),
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  photo: {
    width: wp(40),
    height: wp(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(20),
    backgroundColor: colors.background,
  },
  faded: {opacity: 0.5},
  count: {alignSelf: 'flex-end', marginEnd: wp(12)},
});
