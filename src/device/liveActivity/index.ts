import {requireOptionalNativeModule} from 'expo';

/** `progress` goes from 0 to 1; `link` opens the app when the activity is tapped. */
type Shown = [
  orderId: string,
  vendorName: string,
  eta: string,
  progress: number,
  status: string,
  link: string,
];

type LiveActivity = {
  startActivity: (...shown: Shown) => void;
  updateActivity: (...shown: [...Shown, title: string]) => void;
  endActivityWithOrderId: (orderId: string) => void;
  endAllActivities: () => void;
};

/** An order on an iPhone's lock screen. Null elsewhere, and in a build without the widget. */
export const FoodDelivery = requireOptionalNativeModule<LiveActivity>('FoodDelivery');
