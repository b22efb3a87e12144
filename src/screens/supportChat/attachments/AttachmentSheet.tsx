import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {BG_DEFAULT, PRIMARY} from '@/constants/palette';
import type {PickOptions} from '@/device/photo/types';
import {useText} from '@/hooks/useText';

type Props = {
  isOpen: boolean;
  onChoose: (options: PickOptions) => void;
  onClose: () => void;
  onClosed: () => void;
};

export function AttachmentSheet({onChoose, ...sheet}: Props) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const entries: [icon: string, label: string, options: PickOptions][] = [
    ['camera', text('support_chat_take_photo', 'Take a photo'), {source: 'camera'}],
    [
      'vidicon',
      text('support_chat_take_video', 'Record a video'),
      {source: 'camera', kind: 'video'},
    ],
    ['gallery', text('support_chat_choose_photo', 'Choose a photo'), {source: 'library'}],
  ];
  return (
    <Sheet {...sheet} label={text('support_chat_attach', 'Attach a photo or video')}>
      <View style={{paddingBottom: insets.bottom + 16}}>
        {entries.map(([icon, label, options]) => (
          <TouchableOpacity
            key={icon}
            accessibilityRole="button"
            onPress={() => onChoose(options)}
            style={styles.entry}>
            <View style={styles.icon}>
              <Icon name={icon} color={PRIMARY} />
            </View>
            <CustomText type="P1_MEDIUM">{label}</CustomText>
          </TouchableOpacity>
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  icon: {padding: 11, borderRadius: 23, backgroundColor: BG_DEFAULT},
});
