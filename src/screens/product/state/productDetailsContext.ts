import {createContext, useContext} from 'react';

import type {CustomSticker} from '@/records/productDetails';

import {initialState, type ProductDetailsState} from './detailsState';

type Operations = {
  toggleAddon: (index: number) => void;
  toggleRemoves: (index: number) => void;
  setComments: (comments: string) => void;
  setStickerMessage: (sticker: Partial<CustomSticker>) => void;
  onOptionChange: (
    choiceIndex: number,
    optionIndex: number,
    quantity: number,
    onSelectionReachedLimit?: () => void,
  ) => void;
  suggestionOnBeforeReachEnd: () => void;
  reloadProduct: () => void;
};

/** Outside a product page, as in a cart row, there are no operations. */
export const ProductDetailsContext = createContext<
  {state: ProductDetailsState} & Partial<Operations>
>({state: initialState});

export const useProductDetailsContext = () => useContext(ProductDetailsContext);
