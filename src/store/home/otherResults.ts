// What the challenge, "Order again" and the deals page keep in the home partition.
import type {feedbackActionFromHome} from '@/store/orders/trackRequests';
import {fulfilled, pending, rejected} from '@/store/outcomes';

import type {getDealsProductsAction, getMoreDealsProductsAction} from './dealsRequests';
import type {getDrawInfoAction} from './landingRequests';
import type {Results} from './landingResults';
import type {getMyaddressAction} from './myAddressRequest';
import type {getOrderAgainAction, GetReordersList} from './orderAgainRequests';
import type {
  ClaimRewardAction,
  getRewardStatusAction,
  UpdateRewardAddressAction,
} from './rewardRequests';

const CLAIM = 'home/clainReward';

export function addRewardResults(builder: Results) {
  builder
    .addMatcher(pending<typeof ClaimRewardAction>(CLAIM), (state, {meta}) => {
      state.reward.claimed_id = meta.arg.reward_id;
      state.isRewardLoading = true;
    })
    .addMatcher(rejected<typeof ClaimRewardAction>(CLAIM), state => {
      state.isRewardLoading = false;
    })
    .addMatcher(fulfilled<typeof ClaimRewardAction>(CLAIM), (state, {payload: {data}, meta}) => {
      const won = data.reward_info.find(({isSelected}) => isSelected);
      const prizes = data.reward_info.filter(prize => prize !== won);
      if (won) {
        // The prize lies in the box that the customer has opened.
        prizes.splice(meta.arg.selected_index, 0, won);
      }
      state.reward.reward_info = prizes;
      // The id stays with the gift: by the time of the address, home may hold the next challenge.
      state.reward.address_info = data.address_info
        ? {...data.address_info, reward_id: meta.arg.reward_id}
        : null;
      state.selectedReward = won ?? null;
      state.postClaim = data.post_claim ?? null;
      state.isRewardLoading = false;
    })
    .addMatcher(
      fulfilled<typeof getRewardStatusAction>('home/getRewardStatus'),
      (state, {payload: {data}}) => {
        const {reward} = state;
        state.gift_info = data.gift_info ?? null;
        if (data.address_info) {
          const reward_id = reward.address_info?.reward_id ?? reward.claimed_id;
          reward.address_info = {reward_id, ...data.address_info};
        } else if (!reward.reward_info) {
          // While a gift is on show, an answer from before its claim knows nothing of its address.
          reward.address_info = null;
        }
      },
    )
    .addMatcher(fulfilled<typeof getDrawInfoAction>('home/drawInfo'), (state, {payload}) => {
      state.draw_info = payload;
    })
    .addMatcher(fulfilled<typeof UpdateRewardAddressAction>('home/updateRewardAddress'), state => {
      state.reward.address_info = null;
    })
    .addMatcher(fulfilled<typeof getMyaddressAction>('home/myAddress'), (state, {payload}) => {
      state.myAddressList = payload.address_list;
    });
}

export function addOrderAgainResults(builder: Results) {
  builder
    .addMatcher(
      fulfilled<typeof getOrderAgainAction>('home/getReorderAction'),
      (state, {payload: {data}}) => {
        state.reviewFeature = data.reviewFeature ?? null;
        // The assistant asks for the rating alone: an answer without orders is no empty list.
        if (data.orders) {
          state.initialReorderList = data.orders;
          state.isOrAgainListCalled = true;
          state.MaxReordersToShow = data.reorder_orders_limit;
          state.orderAgainList = data.orders.slice(0, data.reorder_orders_limit);
        }
      },
    )
    .addMatcher(
      fulfilled<typeof feedbackActionFromHome>('home_rating/feedback'),
      (state, {meta}) => {
        if (state.reviewFeature?.vendorDetails?.order_id === Number(meta.arg.order_id)) {
          state.reviewFeature = null;
        }
      },
    )
    .addMatcher(fulfilled<typeof GetReordersList>('home/reorderList'), (state, {payload}) => {
      const {orders} = payload.data;
      state.ReordersList = orders ?? [];
      state.initialReorderList = orders ?? state.initialReorderList;
    });
}

export function addDealsResults(builder: Results) {
  builder
    .addMatcher(
      fulfilled<typeof getDealsProductsAction>('home/products_deals'),
      (state, {payload: {data}, meta}) => {
        state.deals = data;
        state.dealsProducts = data.products;
        // The answer for one cuisine must not take the other chips away.
        if (meta.arg.cuisine_id === null) {
          state.deals_cuisines = data.cuisines;
        }
      },
    )
    .addMatcher(
      fulfilled<typeof getMoreDealsProductsAction>('home/more_products_deals'),
      (state, {payload: {data}}) => {
        state.deals = data;
        state.dealsProducts.push(...data.products);
      },
    );
}
