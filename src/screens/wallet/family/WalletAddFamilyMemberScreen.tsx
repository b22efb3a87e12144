import {ButtonPrimary} from '@brevant/design-system';
import {useState} from 'react';

import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {useOnFocus, useReturnHome, useWalletParams} from '@/screens/wallet/navigation';
import {WalletSheetNavBar} from '@/screens/wallet/visuals/bars';
import {ContactAvatar} from '@/screens/wallet/visuals/ContactAvatar';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {DockedForm, WalletPage} from '@/screens/wallet/visuals/WalletPage';
import {fill} from '@/screens/wallet/wording';
import {recordAddFamilyMemberScreenOpened} from '@/store/wallet/walletAnalytics';

import {MemberFields} from './MemberFields';
import {useFamilyChange} from './useFamilyChange';

export default function WalletAddFamilyMemberScreen() {
  const text = useText();
  const goBack = useGoBack();
  const returnHome = useReturnHome();
  const {arabic} = useWalletDs();
  const params = useWalletParams<'WalletAddFamilyMember'>();
  const change = useFamilyChange(returnHome);
  const [name, setName] = useState(params.name ?? '');
  const nickname = name.trim();
  useOnFocus(recordAddFamilyMemberScreenOpened);

  const label = nickname
    ? fill(text('wallet_add_name_to_family', 'Add {name} to family'), {name: nickname})
    : text('wallet_add_to_family', 'Add to family');
  const button = (
    <ButtonPrimary
      fullWidth
      arabic={arabic}
      label={label}
      loading={change.isBusy}
      disabled={change.isBusy || nickname === ''}
      onPress={() => void change.add(params, nickname)}
    />
  );
  const title = text('wallet_add_family_member', 'Add family member');
  return (
    <WalletPage
      isModal
      bar={<WalletSheetNavBar title={title} onBack={goBack} onClose={returnHome} />}>
      <DockedForm button={button}>
        <ContactAvatar name={name} look="page" />
        <MemberFields name={name} onChangeName={setName} number={params} change={change} />
      </DockedForm>
    </WalletPage>
  );
}
