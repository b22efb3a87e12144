/** `progress` goes from 0 to 1; `link` opens the app when the activity is tapped. */
export type ShownActivity = [
  orderId: string,
  vendorName: string,
  eta: string,
  progress: number,
  status: string,
  link: string,
];

export type LiveActivity = {
  startActivity: (...shown: ShownActivity) => void;
  updateActivity: (...shown: [...ShownActivity, title: string]) => void;
  endActivityWithOrderId: (orderId: string) => void;
  endAllActivities: () => void;
};
