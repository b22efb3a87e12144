import {ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import {useVoucherRedemption} from '@/screens/pro/codes/useVoucherRedemption';
import {parsePromoPriceSegments} from '@/screens/pro/markedTexts';
import {Reveal} from '@/screens/pro/parts/Reveal';
import {StruckText} from '@/screens/pro/parts/StruckText';
import {useOpenTerms} from '@/screens/pro/useOpenTerms';
import {useAppSelector} from '@/store/hooks';
import {
  selectCustomPlans,
  selectPlanTypeItems,
  showPromoCode,
} from '@/store/proSubscription/proSubscriptionSelectors';
import {selectProSubscription} from '@/store/proSubscription/proSubscriptionSlice';
import {SCREEN_HEIGHT} from '@/utils/sizing';

import {Button} from './Button';
import {PlanTypeToggle} from './PlanTypeToggle';
import {SubscriptionPlans} from './SubscriptionPlans';
import {TcButton} from './TcButton';
import {usePlanSheet} from './usePlanSheet';

type Props = {isOpen: boolean; setOpen: (isOpen: boolean) => void; isVoucher: boolean};

/** The foot of the landing: one button, which opens the plans above itself or redeems a voucher. */
export function PlanSheet({isOpen, setOpen, isVoucher}: Props) {
  const text = useText();
  const openTerms = useOpenTerms();
  const {terms_and_conditions, free_trial} = useAppSelector(selectProSubscription);
  const {plan, isBusy, openPlans, goToCheckout, handleProPromoCode} = usePlanSheet(isOpen, setOpen);
  const close = () => setOpen(false);
  const voucher = useVoucherRedemption(close);
  const isSeen = useIsSeen();
  useBackRequest(isOpen && isSeen, close);
  const price = parsePromoPriceSegments(free_trial?.description ?? '');
  return (
    <PageFooter>
      <View>
        <Reveal isOpen={isOpen}>
          <Plans onClose={close} onAddCode={handleProPromoCode} />
        </Reveal>
        {isVoucher ? (
          <Button
            label={text('pro_redeem_voucher', 'Redeem your voucher')}
            isLoading={voucher.isBusy}
            disabled={false}
            onPress={voucher.redeem}>
            {price.length > 0 && (
              <StruckText
                adjustsFontSizeToFit
                type="P3_BOLD"
                line={1}
                letterSpacing={-0.2}
                textAlign="center"
                color={colors.white}
                segments={price}
              />
            )}
          </Button>
        ) : (
          <Button
            label={
              isOpen
                ? text('select_payment_method', 'Select payment method')
                : text('pro_choose_plan', 'Choose your plan')
            }
            badge={plan?.amount}
            isLoading={isBusy}
            disabled={isOpen && !plan}
            onPress={isOpen ? goToCheckout : openPlans}
          />
        )}
      </View>
      <TcButton onPress={() => openTerms(terms_and_conditions)} />
    </PageFooter>
  );
}

function Plans({onClose, onAddCode}: {onClose: () => void; onAddCode: () => void}) {
  const text = useText();
  const items = useAppSelector(selectPlanTypeItems);
  const custom = useAppSelector(selectCustomPlans)?.items ?? [];
  const hasCodes = useAppSelector(showPromoCode);
  return (
    <ScrollView style={styles.scroll} contentContainerStyle={styles.plans}>
      <View style={styles.head}>
        <CustomText type="H4" accessibilityRole="header">
          {text('pro_choose_plan', 'Choose your plan')}
        </CustomText>
        <CircleButtonV2
          size="small"
          iconName="ri-arrow-down-s-line"
          accessibilityLabel={text('pro_hide_plans', 'Hide the plans')}
          onPress={onClose}
        />
      </View>
      <PlanTypeToggle />
      <SubscriptionPlans items={[...items, ...custom]} />
      {hasCodes && (
        <ButtonV2 variant="primary_text" size="xs" icon="coupon" onPress={onAddCode}>
          {text('enter_promo_code', 'Enter Promo Code')}
        </ButtonV2>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: {maxHeight: SCREEN_HEIGHT * 0.62},
  plans: {gap: 10, paddingBottom: 10},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});
