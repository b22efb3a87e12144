import {useState} from 'react';

import type {RideParams} from '@/navigation/verticalParams';

import {EditorStep} from './editorSteps';
import {GoConfirmAddress} from './GoConfirmAddress';
import {GoSaveLocation} from './GoSaveLocation';
import {GoSearchAddress} from './GoSearchAddress';
import {type WorkingPlace, workingPlaceOf} from './workingPlace';

type Props = {route: {params: RideParams['GoAddressSelection']}};

/** Saves a place for later rides, or changes one: find it, check it on the map, name it. */
export default function GoAddressesSelection({route: {params}}: Props) {
  const edited = 'address' in params ? params.address : undefined;
  const label = 'address' in params ? params.address_label : params.go_button;
  const [step, stepSelection] = useState(edited ? EditorStep.map : EditorStep.search);
  const [place, addressSelection] = useState<WorkingPlace | null>(
    edited ? workingPlaceOf(edited) : null,
  );

  if (step === EditorStep.search) {
    return <GoSearchAddress onAddressSelection={addressSelection} onNavigation={stepSelection} />;
  }
  return step === EditorStep.name && place ? (
    <GoSaveLocation address={place} address_label={label} edited={edited} />
  ) : (
    <GoConfirmAddress
      selectedPlace={place}
      onAddressSelection={addressSelection}
      onNavigation={stepSelection}
    />
  );
}
