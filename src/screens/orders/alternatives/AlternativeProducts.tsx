import {type RouteProp, useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import TopNavBarV2 from '@/components/headers/TopNavBarV2';
import Loader from '@/components/Loader';
import {FormBones, LoadFailure} from '@/components/LoadStates';
import {BG_DEFAULT} from '@/constants/palette';
import {showSystemAlert} from '@/device/systemAlert';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import {defaultErrorText} from '@/services/api/errors';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getSuggestionsAPI} from '@/store/suggestions/suggestionsRequests';
import {
  resetAlternativeProductsStateAction,
  selectMissingCount,
  selectSuggestions,
} from '@/store/suggestions/suggestionsSlice';

import {SuggestedItem} from './SuggestedItem';
import {useConfirmChoices} from './useConfirmChoices';

type Props = {route: RouteProp<PrivateParams, 'AlternativeProducts'>};

/** The missing items of an order, one at a time: each is replaced or removed. */
export default function AlternativeProducts({route: {params}}: Props) {
  const {order_id, isMovaroAI} = params;
  const text = useText();
  const go = useGo();
  const goBack = useGoBack();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const held = useAppSelector(selectSuggestions);
  const count = useAppSelector(selectMissingCount);
  const {isLoading} = useConfirmChoices(params);

  // Each visit begins anew. Another page may cover this one, which then goes on where it was.
  useEffect(() => void dispatch(resetAlternativeProductsStateAction()), [dispatch, order_id]);
  const {status, failure, isLate, retry} = useLoad(
    async signal => isFocused && dispatch(getSuggestionsAPI({order_id}, {signal})).unwrap(),
    [order_id, isFocused],
  );
  const giveUp = useEffectEvent(() => {
    showSystemAlert({message: failure || defaultErrorText()});
    goBack();
  });
  useEffect(() => {
    if (status === 'failed' && !isLate) {
      giveUp();
    }
  }, [status, isLate]);

  // The store holds one order's choices, and for a moment still those of the page that was open last.
  const suggestions = held.order_id === order_id ? held.suggestions : null;
  const item = suggestions?.[held.currentIndex];
  const track = () => go('Private', 'OrderTrack', isMovaroAI ? {order_id, isMovaroAI} : {order_id});
  return (
    <View style={styles.page}>
      {isLoading && <Loader />}
      <TopNavBarV2
        isBackEnabled
        title={text('alternative_products', 'Alternative Products')}
        pageCount={count > 1}
        currentPage={held.currentIndex + 1}
        totalPages={count}
      />
      {status === 'loading' && !item && <FormBones />}
      {isLate && !item && <LoadFailure message={failure} onRetry={retry} />}
      {item && (
        <SuggestedItem
          key={held.currentIndex}
          item={item}
          index={held.currentIndex}
          onTrack={track}
        />
      )}
      {suggestions?.length === 0 && (
        <EmptyScreen
          placeholderObject={{
            title: text('alternatives_nothing_missing', 'Nothing is missing from your order'),
            show_primary_btn: true,
            primary_btn_text: text('TRACK_ORDER', 'Track order'),
          }}
          onPrimaryClicked={track}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: BG_DEFAULT}});
