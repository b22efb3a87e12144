import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {ContactModal} from '@/components/feedback/ContactModal';
import type {ModalizeHandle} from '@/components/feedback/CustomModalize';
import {TERTIARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';

type Props = {bottomOffset?: number; rightOffset?: number};

/** Customer care for hotels, over whatever the page shows. */
export function FloatingChatButton({bottomOffset = 80, rightOffset = 30}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const sheet = useRef<ModalizeHandle>(null);
  return (
    <>
      <CircleButtonV2
        shadow
        size="large"
        iconName="ri-chat-3-line"
        accessibilityLabel={text('Contact_Us_for_menu', 'Contact us')}
        onPress={() => sheet.current?.open()}
        style={[styles.button, {bottom: bottomOffset + bottom, end: rightOffset}]}
      />
      <ContactModal
        modalRef={sheet}
        type="hotel"
        onContactModalClose={() => sheet.current?.close()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    backgroundColor: WHITE,
    borderWidth: 1.5,
    borderColor: TERTIARY,
  },
});
