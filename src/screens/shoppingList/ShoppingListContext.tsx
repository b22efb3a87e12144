import {createContext, type ReactNode, useContext, useState} from 'react';

import {useAppSelector} from '@/store/hooks';
import {selectHasShoppingLists} from '@/store/shoppingList/selectors';

/** Stands for the note's new-item row. It equals no keyword, because those are texts. */
export const FOCUSED_KEYWORD_INDEX = -1;

/** The note's row that has the cursor: a keyword's, the new one, or none. */
export type FocusedRow = string | typeof FOCUSED_KEYWORD_INDEX | null;
export type LandingTab = 'add' | 'lists';

type Visit = {
  tab: LandingTab;
  setTab: (tab: LandingTab) => void;
  /** Whose products are searched and saved. */
  vendorId: number | null;
  setVendorId: (vendorId: number | null) => void;
  hideVendorSelection: boolean;
  focusedKeywordIndex: FocusedRow;
  setFocusedKeywordIndex: (row: FocusedRow) => void;
  initialVendorId: number | null;
  entryPoint: string;
};

const nothing = () => {};

// The search by photo also runs outside the lists.
const ShoppingListContext = createContext<Visit>({
  tab: 'add',
  setTab: nothing,
  vendorId: null,
  setVendorId: nothing,
  hideVendorSelection: false,
  focusedKeywordIndex: FOCUSED_KEYWORD_INDEX,
  setFocusedKeywordIndex: nothing,
  initialVendorId: null,
  entryPoint: 'direct',
});

/** The content of a `Sheet` does not find it: hand it what it needs. */
export const useShoppingListContext = () => useContext(ShoppingListContext);

type Props = {
  children: ReactNode;
  initialTab?: LandingTab;
  initialVendorId?: number | null;
  entryPoint?: string;
};

/** What the screens share during one visit of the shopping lists. */
export function ShoppingListProvider({
  children,
  initialTab = 'add',
  initialVendorId = null,
  entryPoint = 'direct',
}: Props) {
  const [tab, setTab] = useState(initialTab);
  const [vendorId, setVendorId] = useState(initialVendorId);
  const [focusedKeywordIndex, setFocusedKeywordIndex] = useState<FocusedRow>(FOCUSED_KEYWORD_INDEX);

  const hasLists = useAppSelector(selectHasShoppingLists);
  // Those that are there when the visit begins are another one's.
  const [hadLists, setHadLists] = useState(hasLists);
  if (hasLists !== hadLists) {
    setHadLists(hasLists);
    if (hasLists) {
      setTab('lists');
    }
  }

  const visit = {
    tab,
    setTab,
    vendorId,
    setVendorId,
    hideVendorSelection: initialVendorId !== null,
    focusedKeywordIndex,
    setFocusedKeywordIndex,
    initialVendorId,
    entryPoint,
  };
  return <ShoppingListContext value={visit}>{children}</ShoppingListContext>;
}
