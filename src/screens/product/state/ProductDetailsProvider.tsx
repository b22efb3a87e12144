import {type ContextType, type ReactNode, useReducer} from 'react';

import {useProductParams} from '@/screens/product/useProductParams';
import type {ProductDetailsParams} from '@/shop/productParams';
import {exceedsMaximum} from '@/utils/price/options';

import {initialState, type ProductDetailsState, reducer, stickerOf} from './detailsState';
import {ProductDetailsContext} from './productDetailsContext';
import {lacksDetails, useProductLoading} from './useProductLoading';
import {useSuggestionPages} from './useSuggestionPages';

const openingState = ({
  item,
  isFromCart,
  wantedUnits,
}: ProductDetailsParams): ProductDetailsState => ({
  ...initialState,
  isOptionLoading: lacksDetails(item),
  // Whoever has asked for so many may also have said how: "no onions".
  ...((isFromCart || wantedUnits) && {
    comments: item.comments ?? '',
    custom_sticker: stickerOf(item.custom_sticker),
  }),
});

/** Holds what one open product page has loaded, and what the customer has chosen on it. */
export function ProductDetailsProvider({children}: {children: ReactNode}) {
  const [state, send] = useReducer(reducer, useProductParams(), openingState);
  const {isLate, retry: reloadProduct} = useProductLoading(send);
  const suggestions = useSuggestionPages(state.page, send);

  const value: ContextType<typeof ProductDetailsContext> = {
    // Who has waited long sees no more bones, and for the options another try. The answers may still come.
    state: {
      ...state,
      isOptionLoading: state.isOptionLoading && !isLate,
      isLoading: state.isLoading && !suggestions.isLate,
    },
    reloadProduct,
    toggleAddon: index => send({type: 'TOGGLE_ADDON', payload: index}),
    toggleRemoves: index => send({type: 'TOGGLE_REMOVE', payload: index}),
    setComments: comments => send({type: 'SET_COMMENTS', payload: {comments}}),
    setStickerMessage: sticker => send({type: 'SET_GREETING_MESSAGE', payload: sticker}),
    onOptionChange(choiceIndex, optionIndex, quantity, onSelectionReachedLimit) {
      const change = {choiceIndex, optionIndex, quantity};
      if (exceedsMaximum(state.options, change)) {
        onSelectionReachedLimit?.();
      } else {
        send({type: 'ON_OPTION_CHANGE', payload: change});
      }
    },
    suggestionOnBeforeReachEnd: () => send({type: 'ON_BEFORE_REACH_END'}),
  };
  return <ProductDetailsContext value={value}>{children}</ProductDetailsContext>;
}
