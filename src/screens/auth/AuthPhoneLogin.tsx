import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useText} from '@/hooks/useText';

import {AuthLayout} from './AuthLayout';
import {PhoneLoginBody} from './PhoneLoginBody';
import {PhoneLoginFooter} from './PhoneLoginFooter';
import {PhoneLoginHeader} from './PhoneLoginHeader';
import {usePhoneLogin} from './usePhoneLogin';

export default function AuthPhoneLogin() {
  const text = useText();
  const {isSending, showError, handlePhoneChange, handleSubmit} = usePhoneLogin();
  return (
    <AuthLayout
      header={<PhoneLoginHeader />}
      bottom={
        <>
          <ButtonV2 isLoading={isSending} onPress={handleSubmit}>
            {text('ContinueButton', 'Continue')}
          </ButtonV2>
          <PhoneLoginFooter />
        </>
      }>
      <PhoneLoginBody onChangeNumber={handlePhoneChange} showError={showError} />
    </AuthLayout>
  );
}
