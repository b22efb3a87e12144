import type {RefObject} from 'react';
import {useImperativeHandle, useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {TitleHeader} from '@/components/headers/TitleHeader';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {_styles} from '@/components/theme';
import {colors, SECONDARY} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {type ContactType, useContact} from '@/hooks/useContact';
import {useText} from '@/hooks/useText';
import {SCREEN_HEIGHT, wp} from '@/utils/sizing';

import type {ModalizeHandle} from './CustomModalize';

type ContactModalProps = {
  modalRef: RefObject<ModalizeHandle | null>;
  onContactModalClose: () => void;
  type?: ContactType;
};

/** Offers a chat with customer care, or a call. */
export function ContactModal({modalRef, onContactModalClose, type}: ContactModalProps) {
  const text = useText();
  const contact = useContact();
  const insets = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(modalRef, () => ({
    open: () => setOpen(true),
    close: () => setOpen(false),
  }));
  const title = text('Contact_Us_for_menu', 'Contact us');

  return (
    <Sheet
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      label={title}
      height={SCREEN_HEIGHT * 0.4}
      scrolls
      handle="none"
      header={
        <TitleHeader
          isClose
          titleName={title}
          containerStyle={styles.header}
          onPress={onContactModalClose}
        />
      }>
      <View style={{paddingBottom: insets.bottom}}>
        <Row
          label={text('chat_with_cc', 'Chat With Customer Care')}
          icon="ri-chat-3-line"
          onPress={() => {
            contact.chat({type: type ?? null});
            onContactModalClose();
          }}
        />
        <View style={styles.divider} />
        <Row
          label={text('call_to_cc', 'Call To Customer Care')}
          icon="ri-phone-line"
          onPress={() => {
            void contact.callCare();
            onContactModalClose();
          }}
        />
      </View>
    </Sheet>
  );
}

const Row = ({label, icon, onPress}: {label: string; icon: string; onPress: () => void}) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <CustomText>{label}</CustomText>
    <View style={isRTL() && _styles.flip}>
      <Icon name={icon} size={20} color={SECONDARY} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  header: {paddingHorizontal: wp(16)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: wp(20),
  },
  divider: {height: 1, marginHorizontal: wp(20), backgroundColor: colors.border},
});
