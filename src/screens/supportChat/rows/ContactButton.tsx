import {WhatsApp} from '@brevant/design-system';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PRIMARY, WHITE} from '@/constants/palette';
import {openOutside} from '@/device/links';
import {useContact} from '@/hooks/useContact';
import {useAppSelector} from '@/store/hooks';

import {Headset} from './Headset';

const CALL = {card: '#5B0F6F', pill: PRIMARY};
const WHATSAPP = {card: '#0e544a', pill: '#308C7E'};

/** Offers a call to customer care, or its WhatsApp chat. */
export function ContactButton({label, isCall}: {label: string; isCall: boolean}) {
  const contact = useContact();
  const number = useAppSelector(state => state.splash.splashData.customer_care ?? '');
  const link = useAppSelector(state => state.splash.splashData.support_chat_whatsapp_number ?? '');
  const {card, pill} = isCall ? CALL : WHATSAPP;
  return (
    <View style={[styles.card, {backgroundColor: card}]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => void (isCall ? contact.call(number) : link && openOutside(link))}
        style={[styles.pill, {backgroundColor: pill}]}>
        {isCall ? <Headset color={WHITE} /> : <WhatsApp size={18} color={WHITE} />}
        <CustomText fontSize={14} lineHeight={20} color={WHITE} style={styles.label}>
          {label}
        </CustomText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'flex-start',
    maxWidth: '65%',
    marginStart: 12,
    marginTop: 15,
    padding: 20,
    borderRadius: 15,
    borderBottomStartRadius: 0,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 20,
  },
  label: {flexShrink: 1},
});
