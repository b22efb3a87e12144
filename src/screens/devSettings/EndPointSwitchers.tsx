import {useEffect, useState} from 'react';

import {storage} from '@/device/storage';
import {
  applyDevEndpointSelection,
  type DevEndpointEntry,
  type DevEndpointGroup,
  getDevEndpointsOnce,
} from '@/services/api/devEndpoints';
import {restartSaved} from '@/store/restart';

import {ChooserDialog} from './ChooserDialog';
import {Button} from './shared/Button';
import {ButtonContainer} from './shared/ButtonContainer';

type Props = {
  heading: string;
  group: DevEndpointGroup;
  storageKey: string;
  beforeChoice?: () => Promise<void>;
};

const toChoice = (entry: DevEndpointEntry) => {
  const {text, value = ''} = typeof entry === 'string' ? {text: entry, value: entry} : entry;
  return {label: text || value, detail: value, entry};
};

function Switcher({heading, group, storageKey, beforeChoice}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [current, setCurrent] = useState<string | null>(null);
  const [entries, setEntries] = useState<DevEndpointEntry[]>([]);

  useEffect(() => {
    storage.getItem(storageKey).then(setCurrent, () => {});
    getDevEndpointsOnce().then(
      list => setEntries(list[group] ?? []),
      () => {},
    );
  }, [group, storageKey]);

  const choose = async ({detail, entry}: ReturnType<typeof toChoice>) => {
    if (!detail) {
      return;
    }
    await beforeChoice?.();
    await applyDevEndpointSelection(group, entry);
    await restartSaved();
  };
  return (
    <ButtonContainer containerHeading={heading}>
      <Button
        text={current || 'Select Endpoint'}
        iconName="server-line"
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <ChooserDialog
          title="Choose Endpoint"
          choices={entries.map(toChoice)}
          onChoose={choice => void choose(choice)}
          onClose={() => setIsOpen(false)}
        />
      )}
    </ButtonContainer>
  );
}

/** Another back end knows other customers: the present one is signed out first. */
export const EndPointSwitcher = ({logoutNow}: {logoutNow: () => Promise<void>}) => (
  <Switcher
    heading="Change Endpoint"
    group="customer"
    storageKey="baseURL"
    beforeChoice={logoutNow}
  />
);

export const GoEndPointSwitcher = () => (
  <Switcher heading="Change Endpoint [GO]" group="go" storageKey="goURL" />
);
