import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Radio} from '@/components/form/Radio';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import type {ProPlan} from '@/records/pro';
import {StruckText} from '@/screens/pro/parts/StruckText';
import {recordOnLanding} from '@/screens/pro/proEvents';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectPlanId} from '@/store/proSubscription/proSubscriptionSelectors';
import {selectPlan} from '@/store/proSubscription/proSubscriptionSlice';

export function SubscriptionPlans({title, items}: {title?: string; items: ProPlan[]}) {
  const dispatch = useAppDispatch();
  const selectedId = useAppSelector(selectPlanId);
  function choose(plan_id: number) {
    recordOnLanding('pro_choose_plan_button_click', {component: 'plans', plan_id});
    dispatch(selectPlan(plan_id));
  }
  return (
    <View accessibilityRole="radiogroup" style={styles.plans}>
      {title ? (
        <CustomText type="H4" accessibilityRole="header">
          {title}
        </CustomText>
      ) : null}
      {items.map(plan => (
        <PlanCard
          key={plan.id}
          plan={plan}
          isSelected={plan.id === selectedId}
          onPress={() => choose(plan.id)}
        />
      ))}
    </View>
  );
}

type CardProps = {plan: ProPlan; isSelected: boolean; onPress: () => void};

function PlanCard({plan: {name, amount, description, image}, isSelected, onPress}: CardProps) {
  const {main, light} = colors.app.pro;
  const color = isSelected ? main : colors.TextUnselected;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, isSelected && {backgroundColor: light, borderColor: main}]}>
      {image ? <Picture source={{uri: image}} resizeMode="contain" style={styles.picture} /> : null}
      <View style={styles.texts}>
        <CustomText type="P3_MEDIUM" color={color}>{`${name} `}</CustomText>
        <CustomText type="P1_BOLD">{amount}</CustomText>
        <PlanDescription description={description} color={color} />
      </View>
      <Radio variant="pro" isChecked={isSelected} />
    </TouchableOpacity>
  );
}

function PlanDescription({description, color}: {description: string; color: string}) {
  const [first = '', second] = description.split('-');
  const segments =
    second === undefined
      ? [{text: first, strike: false}]
      : [
          {text: first, strike: true},
          {text: `  ${second}`, strike: false},
        ];
  return description ? <StruckText type="P3" color={color} segments={segments} /> : null;
}

const styles = StyleSheet.create({
  plans: {gap: 8},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: colors.background,
  },
  picture: {width: 48, height: 48},
  texts: {flex: 1},
});
