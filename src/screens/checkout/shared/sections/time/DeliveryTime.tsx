import type {ReactNode} from 'react';

import {Card} from '@/components/Card';
import {type Drawing, Icon} from '@/components/Icon';
import {Segment, Segments} from '@/components/Segments';
import {colors} from '@/constants/palette';

type Props = {
  title: string;
  deliverNowLabel: string;
  deliverNowSubtitle: string;
  deliverLaterLabel: string;
  deliverLaterSubtitle: string;
  isScheduleOrder: boolean | 0 | 1;
  showDeliverNow: boolean;
  onDeliverNowPress: () => void;
  onDeliverLaterPress: () => void;
  children?: ReactNode;
};

const Tick: Drawing = ({size}) => (
  <Icon name="checkbox-circle-fill" size={size} color={colors.primary} />
);

export function DeliveryTime(props: Props) {
  return (
    <Card title={props.title}>
      <Segments>
        {props.showDeliverNow && (
          <Segment
            label={props.deliverNowLabel}
            subtitle={props.deliverNowSubtitle}
            icon={props.isScheduleOrder ? undefined : Tick}
            isSelected={!props.isScheduleOrder}
            onPress={props.onDeliverNowPress}
          />
        )}
        <Segment
          label={props.deliverLaterLabel}
          subtitle={props.deliverLaterSubtitle}
          icon={props.isScheduleOrder ? Tick : undefined}
          isSelected={Boolean(props.isScheduleOrder)}
          onPress={props.onDeliverLaterPress}
        />
      </Segments>
      {props.children}
    </Card>
  );
}
