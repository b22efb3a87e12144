import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

import {useSnackbar} from '@/components/feedback';
import type {LocalFile} from '@/device/files/types';
import {usePresence} from '@/hooks/usePresence';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {RecognisedLine} from '@/records/shoppingList';
import type {PhotoSource} from '@/screens/shoppingList/photo/AlertContent';
import {usePhotoRun} from '@/screens/shoppingList/photo/usePhotoRun';
import {
  FOCUSED_KEYWORD_INDEX,
  useShoppingListContext,
} from '@/screens/shoppingList/ShoppingListContext';
import {useListEvents} from '@/screens/shoppingList/useListEvents';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {selectPlatformId} from '@/store/platform/platformSlice';
import {batchKeywordAndSearch} from '@/store/shoppingList/keywordSearch';
import {
  extractItemsFromImage,
  extractSearchKeywordFromImage,
} from '@/store/shoppingList/shoppingListRequests';

function confidenceCounts(lines: RecognisedLine[]) {
  const count = (above: number, upTo: number) =>
    lines.filter(({confidence}) => confidence > above && confidence <= upTo).length;
  return {
    high_conf_count: count(90, Infinity),
    med_conf_count: count(50, 90),
    low_conf_count: count(0, 50),
  };
}

/** A shopping list or a search text from a photo. Show the `Loader` while `isProcessing`. */
export function useImageUpload() {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const gate = useSignInGate();
  const isPresent = usePresence();
  const record = useListEvents();
  const {openToast} = useSnackbar();
  const {run, isProcessing} = usePhotoRun();
  const {vendorId, setFocusedKeywordIndex} = useShoppingListContext();

  // A run may have been prepared before the vendor was chosen.
  const chosenVendor = useRef(vendorId);
  useEffect(() => {
    chosenVendor.current = vendorId;
  }, [vendorId]);

  const tellNothingFound = () =>
    openToast({type: 'negative', title: text('no_items_detected', 'No items detected')});
  const recordFailure = (failure_reason: string) =>
    record('shopping_list_ocr_failed', {failure_reason});

  async function readList(image: string, file: LocalFile) {
    const platform_id = Number(selectPlatformId(readState()));
    const {data} = await dispatch(extractItemsFromImage({image, platform_id})).unwrap();
    record('shopping_list_image_uploaded', {
      image_source: file.uri,
      file_size_kb: file.size / 1024,
    });
    if (!data.items?.length) {
      recordFailure('No items detected');
      tellNothingFound();
      return;
    }
    record('shopping_list_ocr_completed', confidenceCounts(data.items));
    if (isPresent()) {
      const keywords = data.items.map(({name}) => name);
      void dispatch(batchKeywordAndSearch({keywords, vendor_id: chosenVendor.current}));
      navigation.navigate('ShoppingListNote');
    }
  }

  async function readKeyword(image: string) {
    const {data} = await dispatch(extractSearchKeywordFromImage({image})).unwrap();
    if (!data.text) {
      tellNothingFound();
    }
    return data.text ? {text: data.text} : undefined;
  }

  async function handleOnUploadImg(source?: PhotoSource) {
    const onEnd = () => setFocusedKeywordIndex(FOCUSED_KEYWORD_INDEX);
    if (gate()) {
      await run({source, send: readList, onFailed: recordFailure, onEnd});
    } else {
      onEnd();
    }
  }

  return {
    handleOnUploadImg,
    imageToSearchKeyword: (source?: PhotoSource) => run({source, send: readKeyword}),
    isProcessing,
  };
}
