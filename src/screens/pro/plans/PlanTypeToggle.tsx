import {useText} from '@/hooks/useText';
import {PlanTypeId} from '@/records/pro';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectPlans, selectPlanType} from '@/store/proSubscription/proSubscriptionSelectors';
import {setPlanType} from '@/store/proSubscription/proSubscriptionSlice';

import {ToggleButton} from './ToggleButton';

export function PlanTypeToggle() {
  const text = useText();
  const dispatch = useAppDispatch();
  const selected = useAppSelector(selectPlanType);
  const usualTitles: Partial<Record<number, string>> = {
    [PlanTypeId.SINGLE]: text('pro_plans_single', 'Just me'),
    [PlanTypeId.FAMILY]: text('pro_plans_family', 'Family'),
  };
  const routes = useAppSelector(selectPlans).map(({id, title, items}) => ({
    key: id,
    title: title || usualTitles[id] || (items[0]?.name ?? ''),
  }));
  return (
    <ToggleButton selected={selected} routes={routes} onChange={id => dispatch(setPlanType(id))} />
  );
}
