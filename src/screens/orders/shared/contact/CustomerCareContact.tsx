import {type Ref, useImperativeHandle, useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Receiver} from '@/components/icons/Receiver';
import {OptionRow} from '@/components/OptionRow';
import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {_styles} from '@/components/theme';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useContact} from '@/hooks/useContact';
import {useText} from '@/hooks/useText';
import type {OrderTrackReply} from '@/records/orderTrack';
import {useAppSelector} from '@/store/hooks';

export type CustomerCareHandle = {
  openContactOption: () => void;
  closeContactOption: () => void;
  /** The choice of chat or call for who may chat, else the call. */
  contactUs: () => void;
};

type Props = {
  dataResponse?: Pick<OrderTrackReply, 'data' | 'show_chat_support'>;
  modalOnly?: boolean;
  ref?: Ref<CustomerCareHandle>;
};

/** The card that leads to customer care, and its choice of chat or call. */
export function CustomerCareContact({dataResponse: reply, modalOnly = false, ref}: Props) {
  const text = useText();
  const contact = useContact();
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
      <Sheet isOpen={isOpen} onClose={close} title={title}>
        <SheetBody>
          <OptionRow
            iconColor={colors.primary}
            iconGround="#F4ECFD"
            icon="chat-3-line"
            title={`${text('contact_movaro_support', 'Contact Movaro Support')} 💜`}
            subtitle={text(
              'talk_with_a_support_hero_about_anything',
              'Talk with a support hero about anything',
            )}
            onPress={() => choose(() => contact.chat({order_id: reply?.data.id}))}
          />
          <OptionRow
            iconColor={colors.primary}
            iconGround="#F4ECFD"
            icon={Receiver}
            title={text('call_to_cc', 'Call To Customer Care')}
            subtitle={text(
              'give_drop_off_instructions_in_real_time',
              'Give drop-off instructions in real-time',
            )}
            onPress={() => choose(call)}
          />
        </SheetBody>
      </Sheet>
    </>
  );
}
