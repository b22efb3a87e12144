// The cards of the club's rows and of its store.
export {PRODUCT_ITEM_WIDTH, RedeemItem, RedeemItemSkeleton} from './RedeemItem';
export {BENEFIT_ITEM_WIDTH, RewardItem} from './RewardItem';
