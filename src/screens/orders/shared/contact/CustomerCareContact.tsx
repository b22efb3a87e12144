import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {_styles} from '@/components/theme';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useContact} from '@/hooks/useContact';
import {useText} from '@/hooks/useText';
import type {OrderTrackReply} from '@/records/orderTrack';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

export type CustomerCareHandle = {
  openContactOption: () => void;
  closeContactOption: () => void;
  /** The choice of chat or call for who may chat, else the call. */
  contactUs: () => void;
};

type Props = {dataResponse?: OrderTrackReply; modalOnly?: boolean; ref?: Ref<CustomerCareHandle>};

type OptionProps = {icon: string; title: string; subtitle: string; onPress: () => void};

function Option({icon, title, subtitle, onPress}: OptionProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
      <View style={[styles.circle, isRTL() && _styles.flip]}>
        <Icon name={icon} size={22} color={colors.primary} />
      </View>
      <View style={styles.words}>
        <CustomText type="P1_BOLD" color={colors.TextSelected}>
          {title}
        </CustomText>
        <CustomText type="P3" color={colors.TextUnselected}>
          {subtitle}
        </CustomText>
      </View>
      <Icon name={isRTL() ? 'chevron-left' : 'chevron-right'} color={colors.TextUnselected} />
    </TouchableOpacity>
  );
}

/** The card that leads to customer care, and its choice of chat or call. */
export function CustomerCareContact({dataResponse: reply, modalOnly = false, ref}: Props) {
  const text = useText();
  const contact = useContact();
  const {bottom} = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  const careNumber = useAppSelector(state => state.splash.splashData.customer_care ?? '');
  const mayChat = useAppSelector(
    ({auth, splash}) =>
      Object.keys(auth.userData).length > 0 && splash.splashData.support_chat_enabled,
  );
  const close = () => setOpen(false);
  const call = () => void contact.call(careNumber);

  function contactUs() {
    haptic('impactLight');
    if (mayChat && reply?.show_chat_support) {
      setOpen(true);
    } else {
      call();
    }
  }
  function choose(way: () => void) {
    haptic('impactLight');
    close();
    way();
  }
  useImperativeHandle(ref, () => ({
    openContactOption: () => setOpen(true),
    closeContactOption: close,
    contactUs,
  }));

  if (reply?.data.customer_care_call === false) {
    return null;
  }
  const title = text('how_can_we_help_you', 'How can we help you?');
  return (
    <>
      {!modalOnly && (
        <SectionCard rowGap={8}>
          <CustomText type="H3" accessibilityRole="header">
            {text('assistance_label', 'Do you need any assistance?')}
          </CustomText>
          <CustomText color={colors.TextUnselected}>{text('tracking_contact_cc')}</CustomText>
          <ButtonV2 size="medium" variant="secondary" onPress={contactUs}>
            {text('Contact_Customer_Care')}
          </ButtonV2>
        </SectionCard>
      )}
      <Sheet isOpen={isOpen} onClose={close} label={title}>
        <View style={[styles.sheet, {paddingBottom: bottom + 24}]}>
          <View style={styles.row}>
            <CustomText type="H3" accessibilityRole="header" style={styles.words}>
              {title}
            </CustomText>
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={text('close', 'Close')}
              hitSlop={12}
              onPress={close}>
              <Icon name="close-line" />
            </TouchableOpacity>
          </View>
          <Option
            icon="chat-3-line"
            title={`${text('contact_movaro_support', 'Contact Movaro Support')} 💜`}
            subtitle={text(
              'talk_with_a_support_hero_about_anything',
              'Talk with a support hero about anything',
            )}
            onPress={() => choose(() => contact.chat({order_id: reply?.data.id}))}
          />
          <Option
            icon="phone-line"
            title={text('call_to_cc', 'Call To Customer Care')}
            subtitle={text(
              'give_drop_off_instructions_in_real_time',
              'Give drop-off instructions in real-time',
            )}
            onPress={() => choose(call)}
          />
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {gap: 20, padding: 20},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  words: {flex: 1},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(48),
    height: wp(48),
    borderRadius: wp(24),
    backgroundColor: '#F4ECFD',
  },
});
