import type {FilterEntry, MarketFilter} from '@/records/marketplace';

/** A filter's sheet is open while it is drawn. It does not touch the store. */
export type FilterSheetProps = {
  filter: MarketFilter;
  selectedFilterBy: FilterEntry[];
  /** With all entries as they are to be. */
  onApply: (entries: FilterEntry[]) => void;
  onClose: () => void;
};
