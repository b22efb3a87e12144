import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Form} from '@/components/form/Form';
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
      <Form onSubmit={handleSubmit}>
        <PhoneLoginBody onChangeNumber={handlePhoneChange} showError={showError} />
      </Form>
    </AuthLayout>
  );
}
