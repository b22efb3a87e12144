import {useEffect, useState} from 'react';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {restartSaved} from '@/store/restart';

import {ChooserDialog} from './ChooserDialog';
import {Button} from './shared/Button';
import {ButtonContainer} from './shared/ButtonContainer';

const MODES = [
  {label: 'Use Production', mode: 'Production'},
  {label: 'Use Development', mode: 'Development'},
];

type Props = {heading: string; storageKey: string; afterChoice?: () => Promise<void>};

function EnvironmentSwitcher({heading, storageKey, afterChoice}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [mode, setMode] = useState('Production');

  useEffect(() => {
    storage.getItem(storageKey).then(
      stored => setMode(stored ?? 'Production'),
      () => {},
    );
  }, [storageKey]);

  const choose = async (chosen: string) => {
    await storage.setItem(storageKey, chosen);
    setMode(chosen);
    setIsOpen(false);
    await afterChoice?.();
  };
  return (
    <ButtonContainer containerHeading={heading}>
      <Button text={mode} iconName="server-line" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <ChooserDialog
          title="Choose Mode"
          choices={MODES}
          onChoose={choice => void choose(choice.mode)}
          onClose={() => setIsOpen(false)}
        />
      )}
    </ButtonContainer>
  );
}

export const PaymentEnvSwitcher = () => (
  <EnvironmentSwitcher
    heading="Change Payment Environment"
    storageKey={STORAGE_KEYS.paymentEnvironment}
  />
);

export const GoPaymentEnvSwitcher = () => (
  <EnvironmentSwitcher
    heading="Change Payment Environment [GO]"
    storageKey={STORAGE_KEYS.goPaymentEnvironment}
  />
);

/** Live channels choose their endpoint only at a start. */
export const AmplifySwitcher = () => (
  <EnvironmentSwitcher
    heading="Amplify Switcher"
    storageKey={STORAGE_KEYS.amplifyEnvironment}
    afterChoice={restartSaved}
  />
);
