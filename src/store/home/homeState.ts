import type {AddressRequest, Claim, GiftInfo, Prize} from '@/records/challenge';
import type {InfoSheet} from '@/records/common';
import type {Deals} from '@/records/deals';
import type {Countdown, CustomerLanding, LandingHeader} from '@/records/home';
import type {PastOrder, ReviewFeature} from '@/records/home';
import type {ReplyOf} from '@/records/route';
import type {myAddressGet} from '@/records/routes/addresses';

import type {StoredRow} from './landingMerge';

type OrNull<Fields> = {[Name in keyof Fields]-?: NonNullable<Fields[Name]> | null};

/** The fields of the customer's landing are null from the paint until the customer's answer is in. */
export type HomeState = OrNull<CustomerLanding> & {
  /** The rows, in the server's order. An unchanged row keeps its object, so its cell is not drawn again. */
  landingData: StoredRow[];
  landingHeader: LandingHeader | null;
  ramadan_countdown: Countdown | null;
  Loading: boolean;

  reward: {
    reward_info: Prize[] | null;
    gift_info: GiftInfo | null;
    address_info: AddressRequest | null;
    /** The challenge whose gift was claimed last, also if the answer was lost. */
    claimed_id?: GiftInfo['id'];
  };
  selectedReward: Prize | null;
  postClaim: NonNullable<Claim['post_claim']> | null;
  isRewardLoading: boolean;
  drawCouponModal: boolean;
  draw_coupon_modal_force_hide: boolean;

  /** Of all verticals. */
  initialReorderList: PastOrder[];
  orderAgainList: PastOrder[];
  /** Absent when the back end sets no limit. */
  MaxReordersToShow: number | undefined;
  isOrAgainListCalled: boolean;
  reviewFeature: ReviewFeature | null;
  ReordersList: PastOrder[];

  /** The page that came last. */
  deals: Deals | null;
  dealsProducts: Deals['products'];
  deals_cuisines: Deals['cuisines'];
  selectedCuisineId: number | null;

  myAddressList: ReplyOf<typeof myAddressGet>['address_list'];
  /** What the information sheet of the home screen shows; null while it is closed. */
  bannerInfo: InfoSheet | null;
  isNav: boolean;
  isAutoNavigatedToLogin: boolean;
};

export const initialState: HomeState = {
  landingData: [],
  landingHeader: null,
  ramadan_countdown: null,
  Loading: false,
  favorite: null,
  gift_info: null,
  draw_info: null,
  stamps_info: null,
  widgets_order: null,
  loyalty_info: null,
  influencer_image: null,
  reward: {reward_info: null, gift_info: null, address_info: null},
  selectedReward: null,
  postClaim: null,
  isRewardLoading: false,
  drawCouponModal: false,
  draw_coupon_modal_force_hide: false,
  initialReorderList: [],
  orderAgainList: [],
  MaxReordersToShow: 5,
  isOrAgainListCalled: false,
  reviewFeature: null,
  ReordersList: [],
  deals: null,
  dealsProducts: [],
  deals_cuisines: [],
  selectedCuisineId: null,
  myAddressList: [],
  bannerInfo: null,
  isNav: false,
  isAutoNavigatedToLogin: false,
};
