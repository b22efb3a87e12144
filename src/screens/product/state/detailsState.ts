import type {Product} from '@/records/product';
import type {
  CustomSticker,
  OptionGroup,
  PayLaterWidget,
  PickedExtra,
} from '@/records/productDetails';
import type {ProductItem} from '@/shop/productParams';
import {changeOption, type OptionChange} from '@/utils/price/options';

type TitledProducts = {title: string; items: Product[]};
type Lists = {options: OptionGroup[]; addons: PickedExtra[]; removes: PickedExtra[]};

export type ProductDetailsState = Lists & {
  /** As the details reply gave it, without its three lists. */
  product?: ProductItem & {pay_later_widget?: PayLaterWidget};
  /** Until the lists have come once, a product with options cannot be added. */
  hasOptionsLoaded: boolean;
  isOptionLoading: boolean;
  /** The details have come without a product: it is no longer offered. */
  isGone: boolean;
  comments: string;
  custom_sticker: CustomSticker;
  /** The grid that comes in pages. */
  suggestion?: TitledProducts;
  /** The rail of similar products. */
  horizontalList?: TitledProducts;
  /** The suggestion page asked for last. */
  page: number;
  /** That page is on its way. */
  isLoading: boolean;
  /** The last page that came has promised another. */
  hasMore: boolean;
};

export const initialState: ProductDetailsState = {
  options: [],
  addons: [],
  removes: [],
  hasOptionsLoaded: false,
  isOptionLoading: false,
  isGone: false,
  comments: '',
  custom_sticker: {display_name: '', message: ''},
  page: 1,
  isLoading: false,
  hasMore: false,
};

/** Each action with its payload. */
type Actions = {
  TOGGLE_ADDON: number;
  TOGGLE_REMOVE: number;
  SET_COMMENTS: {comments: string};
  SET_GREETING_MESSAGE: Partial<CustomSticker>;
  SET_OPTIONS: Lists;
  SET_PRODUCT_DETAILS: ProductDetailsState['product'];
  SET_SUGGESTION: {title: string; suggestion: Product[]};
  SET_HORIZONTAL_LIST: {title: string; horizontalList: Product[]};
  TOGGLE_LOADING: {isLoading: boolean; hasMore?: boolean};
  TOGGLE_OPTION_LOADING: {isOptionLoading: boolean};
  SET_GONE: {isGone: boolean};
  ON_OPTION_CHANGE: OptionChange;
};
export type DetailsAction =
  | {[Type in keyof Actions]: {type: Type; payload: Actions[Type]}}[keyof Actions]
  | {type: 'ON_BEFORE_REACH_END'};

export const stickerOf = (given?: Partial<CustomSticker>): CustomSticker => ({
  display_name: given?.display_name ?? '',
  message: given?.message ?? '',
});

const toggled = (extras: PickedExtra[], index: number) =>
  extras.map((extra, at) => (at === index ? {...extra, added: !extra.added} : extra));

/** React may run this twice, so alerts about a refused tap belong to the caller. */
export function reducer(state: ProductDetailsState, action: DetailsAction): ProductDetailsState {
  switch (action.type) {
    case 'TOGGLE_ADDON':
      return {...state, addons: toggled(state.addons, action.payload)};
    case 'TOGGLE_REMOVE':
      return {...state, removes: toggled(state.removes, action.payload)};
    case 'SET_COMMENTS':
    case 'TOGGLE_LOADING':
    case 'TOGGLE_OPTION_LOADING':
    case 'SET_GONE':
      return {...state, ...action.payload};
    case 'SET_GREETING_MESSAGE':
      return {...state, custom_sticker: stickerOf(action.payload)};
    case 'SET_OPTIONS':
      return {...state, ...action.payload, hasOptionsLoaded: true};
    case 'SET_PRODUCT_DETAILS':
      return {...state, product: action.payload};
    case 'SET_SUGGESTION': {
      const {title, suggestion} = action.payload;
      const items = [...(state.suggestion?.items ?? []), ...suggestion];
      return {...state, suggestion: {title, items}};
    }
    case 'SET_HORIZONTAL_LIST': {
      const {title, horizontalList} = action.payload;
      return {...state, horizontalList: {title, items: horizontalList}};
    }
    case 'ON_BEFORE_REACH_END':
      // Loading from this moment on, so that a second call cannot skip a page.
      return state.isLoading || !state.hasMore
        ? state
        : {...state, page: state.page + 1, isLoading: true};
    case 'ON_OPTION_CHANGE': {
      const options = changeOption(state.options, action.payload);
      return options === state.options ? state : {...state, options};
    }
    default:
      throw new Error('Unknown action');
  }
}
