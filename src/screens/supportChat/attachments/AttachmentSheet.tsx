import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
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
    <Sheet {...sheet} title={text('support_chat_attach', 'Attach a photo or video')}>
      <SheetBody>
        {entries.map(([icon, title, options]) => (
          <OptionRow
            key={icon}
            isAction
            icon={icon}
            iconColor={colors.primary}
            title={title}
            onPress={() => onChoose(options)}
          />
        ))}
      </SheetBody>
    </Sheet>
  );
}
