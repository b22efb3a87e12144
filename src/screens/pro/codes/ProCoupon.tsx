import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {Block} from '@/screens/pro/parts/Block';
import {recordOnLanding} from '@/screens/pro/proEvents';
import {isCertainRefusal, wordsOr} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
import {joinMembership} from '@/store/proSubscription/changeMembership';
import {verifySubscriptionCouponAction} from '@/store/proSubscription/proSubscriptionRequests';
import {typedCode} from '@/utils/digits';

import {useCouponSuccess} from './CouponSuccess';
import {useCodeCheck} from './useCodeCheck';

type Props = {title?: string; description?: string; label: string};

/** The form for a promo code, in the app's sheet. */
export function ProCoupon({title, description, label}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const faultOf = useCodeCheck();
  const showSuccess = useCouponSuccess();
  const {closeModal} = useCustomModal();
  const {send, isBusy} = useSend();
  const [typed, setTyped] = useState('');
  const [error, setError] = useState('');

  function submit() {
    recordOnLanding('pro_add_promo_code_submit', {component: 'ProCoupon'});
    const fault = faultOf(typed);
    setError(fault);
    if (!fault) {
      void send({
        request: () =>
          dispatch(
            joinMembership(() => verifySubscriptionCouponAction({voucher_code: typedCode(typed)})),
          ),
        // The code is spent, also for a customer who has closed the form meanwhile.
        keep(reply) {
          closeModal();
          showSuccess(reply);
        },
        onFailed(message, failure) {
          // Only a clear no says that the code is at fault.
          const invalid = text('please_enter_valid_coupon', 'Please enter valid coupon');
          setError(isCertainRefusal(failure) ? wordsOr(message, invalid) : message);
        },
      });
    }
  }

  return (
    <Form onSubmit={submit}>
      <Block title={title}>
        {description ? (
          <CustomText type="P3" color={colors.TextUnselected}>
            {description}
          </CustomText>
        ) : null}
        <View aria-live="polite" style={styles.field}>
          <Input
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- the form is this one field
            autoFocus
            autoCapitalize="characters"
            autoCorrect={false}
            label={error || label}
            placeholder={label}
            error={error !== ''}
            leftIcon="close"
            value={typed}
            onChangeText={setTyped}
            onFocus={() => setError('')}
          />
        </View>
      </Block>
      <PageFooter>
        <ButtonV2 variant="pro" size="medium" isLoading={isBusy} onPress={submit}>
          {text('submit_code', 'Submit Code')}
        </ButtonV2>
      </PageFooter>
    </Form>
  );
}

const styles = StyleSheet.create({field: {marginTop: 4}});
