import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectPlans, selectPlanType} from '@/store/proSubscription/proSubscriptionSelectors';
import {setPlanType} from '@/store/proSubscription/proSubscriptionSlice';

import {ToggleButton} from './ToggleButton';

export function PlanTypeToggle() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(selectPlanType);
  const routes = useAppSelector(selectPlans).map(({id, title}) => ({key: id, title}));
  return (
    <ToggleButton selected={selected} routes={routes} onChange={id => dispatch(setPlanType(id))} />
  );
}
