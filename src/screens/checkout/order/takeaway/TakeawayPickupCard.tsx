import {typography} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {IconBadge} from '@/components/OptionRow';
import {useDesignSystem} from '@/components/theme';
import {TokenText} from '@/components/TokenText';

type Details = {
  locationTitle: string;
  locationValue: string;
  distanceTitle: string;
  distanceValue: string;
  pickupTitle?: string;
  pickupValue?: string;
};

/** Where and when an order is collected, under `children`: its map. */
export function TakeawayPickupCard({children, ...details}: Details & {children: ReactNode}) {
  return (
    <Card>
      {children}
      <TakeawayDetails {...details} />
    </Card>
  );
}

function TakeawayDetails(props: Details) {
  return (
    <View style={styles.row}>
      <Detail icon="map-pin" title={props.locationTitle} value={props.locationValue} />
      <Detail icon="route" title={props.distanceTitle} value={props.distanceValue} />
      {props.pickupTitle ? (
        <Detail icon="time" title={props.pickupTitle} value={props.pickupValue} />
      ) : null}
    </View>
  );
}

function Detail({icon, title, value}: {icon: string; title: string; value?: string}) {
  const {colors} = useDesignSystem();
  return (
    <View accessible style={[styles.row, styles.fill]}>
      <IconBadge name={icon} color={colors['icon/secondary']} />
      <View style={styles.fill}>
        <TokenText type={typography.bodyS.bold} numberOfLines={1}>
          {title}
        </TokenText>
        <TokenText type={typography.caption.medium} color="text/tertiary" numberOfLines={1}>
          {value}
        </TokenText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  fill: {flex: 1},
});
