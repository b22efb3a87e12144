import {useRef} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useExperiment} from '@/hooks/useExperiment';

import {hasPayLaterTexts, PAY_LATER_FLAG, type PayLaterWidgetInfo} from './payLaterRules';
import {PayLaterSheet, type PayLaterSheetHandle} from './PayLaterSheet';
import {PayLaterWidget} from './PayLaterWidget';

type Props = {
  widget?: PayLaterWidgetInfo;
  ineligibleMessage?: string;
  variant?: 'elevated' | 'default';
  style?: StyleProp<ViewStyle>;
};

/** The card with its terms sheet, for baskets, a vendor or a product; nothing while the flag is off. */
export function PayLaterBasketPromo({
  widget,
  ineligibleMessage,
  variant = 'elevated',
  style,
}: Props) {
  const {isOn} = useExperiment(PAY_LATER_FLAG);
  const sheet = useRef<PayLaterSheetHandle>(null);
  if (!isOn || !hasPayLaterTexts(widget)) {
    return null;
  }
  const disabled = Boolean(ineligibleMessage);
  return (
    <View style={[styles.place, variant === 'elevated' && styles.shadowRoom, style]}>
      <PayLaterWidget
        data={widget}
        variant={variant}
        disabled={disabled}
        statusMessage={ineligibleMessage}
        onPress={disabled ? undefined : () => sheet.current?.open()}
      />
      {!disabled && <PayLaterSheet ref={sheet} data={widget?.sheet} />}
    </View>
  );
}

const styles = StyleSheet.create({place: {alignSelf: 'stretch'}, shadowRoom: {paddingBottom: 16}});
