import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {useExperiment} from '@/hooks/useExperiment';
import {PayLaterBasketPromo} from '@/payment/payLater/PayLaterBasketPromo';
import {PAY_LATER_FLAG, type PayLaterWidgetInfo} from '@/payment/payLater/payLaterRules';

import {shouldShowPayLaterWidget} from './payLaterSection';

type Props = {widget?: PayLaterWidgetInfo; style?: StyleProp<ViewStyle>};

export function VendorPayLaterPromo({widget, style}: Props) {
  const {isOn} = useExperiment(PAY_LATER_FLAG);
  return isOn && shouldShowPayLaterWidget(widget) ? (
    <SectionCard style={[styles.card, style]}>
      <PayLaterBasketPromo widget={widget} variant="default" />
    </SectionCard>
  ) : null;
}

const styles = StyleSheet.create({card: {flexGrow: 0, flexShrink: 0}});
