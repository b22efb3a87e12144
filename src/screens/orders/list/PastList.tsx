import {Spinner} from '@brevant/design-system';
import {type ReactElement, type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {RetryRow} from '@/components/RetryRow';
import {SectionCard} from '@/components/SectionCard';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {colors} from '@/constants/palette';
import type {useLoad} from '@/hooks/useLoad';
import type {Empty} from '@/records/common';
import {SkeletonProductItem} from '@/screens/orders/shared/SkeletonProductItem';
import {wp} from '@/utils/sizing';

import {PastRow} from './Blocks';

type Load = Pick<ReturnType<typeof useLoad>, 'status' | 'failure' | 'retry'>;

type Props<Item> = {
  first: Load;
  /** Of the next page, while one is wanted. */
  next?: Load;
  /** There has been an answer, maybe on an earlier visit. */
  isLoaded: boolean;
  /** The block of what is under way. */
  current: ReactElement | null;
  past: Item[];
  renderPast: (item: Item) => ReactNode;
  empty?: Partial<Empty>;
  /** Behind the button that `empty` asks for. */
  onStart?: () => void;
  onEndReached?: () => void;
};

/** One segment, of orders or of trips, in each of its states. */
export function PastList<Item extends {id?: number | string}>(props: Props<Item>) {
  const {first, next, isLoaded, current, past, renderPast} = props;
  const bottom = useTabBarSpace();
  const [isPulled, setPulled] = useState(false);
  if (isPulled && first.status !== 'loading') {
    setPulled(false);
  }
  const isEmpty = !current && past.length === 0;

  if (isEmpty && first.status === 'failed') {
    return <LoadFailure message={first.failure} onRetry={first.retry} />;
  }
  if (!isLoaded) {
    return (
      <SectionCard style={styles.below}>
        <SkeletonProductItem />
      </SectionCard>
    );
  }
  if (isEmpty) {
    return (
      <EmptyScreen
        placeholderObject={props.empty}
        onPrimaryClicked={props.onStart}
        containerStyle={{paddingBottom: bottom}}
      />
    );
  }
  return (
    <List
      data={past}
      keyExtractor={({id}, index) => String(id ?? index)}
      getItemType={(_, index) => (index === 0 ? 'titled' : 'row')}
      estimatedItemSize={wp(122)}
      renderItem={({item, index}) => (
        <PastRow isFirst={index === 0} isLast={index === past.length - 1}>
          {renderPast(item)}
        </PastRow>
      )}
      ListHeaderComponent={
        <>
          {first.status === 'failed' && <RetryRow {...first} />}
          {current}
        </>
      }
      ListFooterComponent={
        <View style={styles.footer}>
          {next?.status === 'loading' && <Spinner size={24} color={colors.primary} />}
          {next?.status === 'failed' && <RetryRow {...next} />}
        </View>
      }
      refreshing={isPulled}
      onRefresh={() => {
        setPulled(true);
        first.retry();
      }}
      onEndReached={props.onEndReached}
      onEndReachedThreshold={1}
      contentContainerStyle={{paddingTop: 8, paddingBottom: bottom}}
      testID="orders_list"
    />
  );
}

const styles = StyleSheet.create({
  below: {marginTop: 8},
  footer: {alignItems: 'center', justifyContent: 'center', minHeight: wp(48)},
});
