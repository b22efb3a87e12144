import {semanticSize, semanticSpacing, Sideways} from '@brevant/design-system';
import {StyleSheet} from 'react-native';

import {ChipPill} from '@/components/chips/ChipPill';
import {Icon} from '@/components/Icon';
import {REVIEW_FILTERS, type ReviewFilter, type ReviewSort} from '@/records/vendorReviews';

import {useDs} from './useDs';

type Props = Record<`${'latest' | 'oldest' | 'highest' | 'lowest' | 'withText'}Label`, string> & {
  selectedFilter: ReviewFilter | null;
  /** The sort that the first chip names. */
  sortOffer?: ReviewSort;
  sortActive: boolean;
  onSortPress: () => void;
  onSelectFilter: (filter: ReviewFilter) => void;
};

export function FilterChips(props: Props) {
  const {selectedFilter, sortOffer, sortActive, onSortPress, onSelectFilter} = props;
  const {c} = useDs();
  const labels = {good: props.highestLabel, bad: props.lowestLabel, with_text: props.withTextLabel};
  return (
    <Sideways contentContainerStyle={styles.row}>
      <ChipPill
        label={sortOffer === 'oldest' ? props.oldestLabel : props.latestLabel}
        icon={<Icon name="arrow-up-down" size={semanticSize.icon.s} color={c['icon/base']} />}
        selected={sortActive}
        onPress={onSortPress}
      />
      {REVIEW_FILTERS.map(filter => (
        <ChipPill
          key={filter}
          label={labels[filter]}
          selected={filter === selectedFilter}
          onPress={() => onSelectFilter(filter)}
        />
      ))}
    </Sideways>
  );
}

const styles = StyleSheet.create({
  row: {gap: semanticSpacing.component.xs, paddingHorizontal: semanticSpacing.layout.m},
});
