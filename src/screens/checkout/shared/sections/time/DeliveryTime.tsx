import type {ReactNode} from 'react';

import {Card} from '@/components/Card';
import {Segment, Segments} from '@/components/Segments';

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

export function DeliveryTime(props: Props) {
  return (
    <Card title={props.title}>
      <Segments>
        {props.showDeliverNow && (
          <Segment
            label={props.deliverNowLabel}
            subtitle={props.deliverNowSubtitle}
            isSelected={!props.isScheduleOrder}
            onPress={props.onDeliverNowPress}
          />
        )}
        <Segment
          label={props.deliverLaterLabel}
          subtitle={props.deliverLaterSubtitle}
          isSelected={Boolean(props.isScheduleOrder)}
          onPress={props.onDeliverLaterPress}
        />
      </Segments>
      {props.children}
    </Card>
  );
}
