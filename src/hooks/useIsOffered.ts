import type {ServiceType} from '@/constants/enumerations';
import {useAppSelector} from '@/store/hooks';
import {GATES} from '@/store/services/serviceGates';

import {useExperiment} from './useExperiment';

/** Whether the operator offers a service; draws again when that changes. */
export function useIsOffered(service: ServiceType): boolean {
  const gate = GATES[service];
  const {isOn} = useExperiment(gate?.flag ?? '');
  return useAppSelector(({splash}) => !gate || (isOn && Boolean(splash.splashData[gate.switch])));
}
