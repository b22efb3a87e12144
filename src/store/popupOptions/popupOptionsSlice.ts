import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Choices, PickedExtra, PickedGroup, ProductDetails} from '@/records/productDetails';
import type {Greetings} from '@/records/routes/configs';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';
import {getCustomStickersConfigAction} from '@/store/productDetails/productDetailsRequests';
import {markExtras, selectionsOf} from '@/utils/price/options';

import {firstChoices, toggleChoice} from './popupChoices';

/** The lists are those of the product whose pop-up opened last. */
export type PopupOptionsState = {
  optionList: PickedGroup[];
  adonsList: PickedExtra[];
  removeList: PickedExtra[];
  /** Absent until a greeting sheet has asked for them. */
  greetings?: Greetings;
};

const initialState: PopupOptionsState = {optionList: [], adonsList: [], removeList: []};

/** `line` is the cart line that is edited. */
type Opening = {
  details: Pick<ProductDetails, 'options' | 'addons' | 'removes'>;
  line?: Partial<Choices>;
};
/** The option at `index` of the group at `OptionIndex`; only a stepper asks for other than one unit. */
export type OptionTap = {index: number; OptionIndex: number; quantity: number};

function toggle(extra?: PickedExtra) {
  if (extra) {
    extra.added = !extra.added;
  }
}

const popupOptionsSlice = createSlice({
  name: 'popupOptions',
  initialState,
  reducers: {
    processOptions(state, {payload: {details, line}}: PayloadAction<Opening>) {
      state.optionList = firstChoices(details.options, line?.optionList);
      state.adonsList = markExtras(details.addons, selectionsOf(line?.adonsList ?? []));
      state.removeList = markExtras(details.removes, selectionsOf(line?.removeList ?? []));
    },
    /** A full group refuses silently: telling the customer is up to the caller. */
    checkBoxChangedOptionItems(state, {payload}: PayloadAction<OptionTap>) {
      const {index: choiceIndex, OptionIndex: optionIndex, quantity} = payload;
      state.optionList = toggleChoice(state.optionList, {choiceIndex, optionIndex, quantity});
    },
    toggleAddon: (state, {payload}: PayloadAction<number>) => toggle(state.adonsList[payload]),
    toggleRemoval: (state, {payload}: PayloadAction<number>) => toggle(state.removeList[payload]),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getCustomStickersConfigAction.fulfilled, (state, {payload}) => {
        state.greetings = payload;
      });
  },
});

export const {processOptions, checkBoxChangedOptionItems, toggleAddon, toggleRemoval} =
  popupOptionsSlice.actions;

export const selectPopupOptions = joinStore(popupOptionsSlice);
export const selectCustomStickersGreetings = (state: object) => selectPopupOptions(state).greetings;
