import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {ServiceType} from '@/constants/enumerations';
import {colors} from '@/constants/palette';
import {text} from '@/records/shape';
import {HtmlCard} from '@/screens/assistant/html/HtmlCard';
import {WebviewCard} from '@/screens/assistant/html/WebviewCard';
import {directionOf, shouldUseRTL} from '@/screens/assistant/list/answerDirection';
import {canOpen} from '@/store/services/serviceGates';
import {hp, wp} from '@/utils/sizing';

import type {AssistantMessage} from '../rows/messages';
import {CuisineResults} from './cuisines/CuisineResults';
import {FlightCards} from './flights/FlightCards';
import {HotelCards} from './hotels/HotelCards';
import {OrderAgainCards} from './orders/OrderAgainCards';
import {TrackingOrdersCards} from './orders/TrackingOrdersCards';
import {ProductCards} from './products/ProductCards';
import {VendorCards} from './vendors/VendorCards';
import {WalletBalance} from './wallet/WalletBalance';

/** What every card gets. Its data is as the socket has brought it: read it with a shape. */
export type CardProps = {
  row: AssistantMessage & Record<string, unknown>;
  /** The row has been shown before. */
  skipAnimation: boolean;
  /** The answer reads from right to left, whatever the app's language is. */
  layoutRtl: boolean;
};

/** A card for each field that `rows/cards.ts` gives to a row. */
const CARDS: Partial<Record<string, ComponentType<CardProps>>> = {
  products: ({row, ...how}) => (
    <ProductCards products={row.products} search_params={row.search_params} {...how} />
  ),
  vendors: ({row, ...how}) => (
    <VendorCards vendors={row.vendors} search_params={row.search_params} {...how} />
  ),
  tracking_orders: ({row: {tracking_orders}, ...how}) => (
    <TrackingOrdersCards tracking_orders={tracking_orders} {...how} />
  ),
  order_again: ({row: {order_again}, layoutRtl}) => (
    <OrderAgainCards order_again={order_again} layoutRtl={layoutRtl} />
  ),
  cuisines: CuisineResults,
  wallet_balance: ({row: {wallet_balance}}) => <WalletBalance wallet_balance={wallet_balance} />,
  hotels: HotelCards,
  flights: FlightCards,
  webview_data: WebviewCard,
  html_data: HtmlCard,
};

/** Results of these the operator may have switched off. */
const SERVICES: Partial<Record<string, ServiceType>> = {
  hotels: ServiceType.HOTELS,
  flights: ServiceType.FLIGHTS,
};
const isOffered = (field: string, service = SERVICES[field]) =>
  service === undefined || canOpen(service);

const isFilled = (value: unknown) =>
  value !== null && value !== undefined && !(Array.isArray(value) && value.length === 0);

/** The results that an answer has brought, below its text, each kind under its title. */
export const ResultCards = (props: CardProps) =>
  Object.entries(CARDS).map(([field, Card]) => {
    const title = text.read(props.row[`${field}_title`]);
    return (
      Card &&
      isFilled(props.row[field]) &&
      isOffered(field) && (
        <View key={field} style={styles.section}>
          {title && (
            <CustomText
              type="H4"
              line={1}
              accessibilityRole="header"
              color={colors.TextSelected}
              style={[styles.title, directionOf(title)]}>
              {title}
            </CustomText>
          )}
          {/* The title comes with the card, before the answer's words. */}
          <Card {...props} layoutRtl={title ? shouldUseRTL(title) : props.layoutRtl} />
        </View>
      )
    );
  });

const styles = StyleSheet.create({
  section: {gap: hp(12)},
  title: {marginHorizontal: wp(16)},
});
