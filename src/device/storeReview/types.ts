/** The store's own prompt for a review of the app. */
export type StoreReview = {
  isAvailable: () => Promise<boolean>;
  /** True once the prompt has ended. The stores never tell whether a review was left. */
  request: () => Promise<boolean>;
};
