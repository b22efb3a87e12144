import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CustomSticker} from '@/records/productDetails';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {wp} from '@/utils/sizing';

import {StickerForm} from './StickerForm';

export type StickerSheetHandle = {open: () => void};

/** Edits the page's sticker. Only "Save" changes it. */
export function CustomizeStickerSheet({ref}: {ref: Ref<StickerSheetHandle>}) {
  const text = useText();
  const {state, setStickerMessage} = useProductDetailsContext();
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true)}));
  const title = text('sticker_title', 'Personalise your cup');

  const save = ({display_name, message}: CustomSticker) => {
    setStickerMessage?.({display_name: display_name.trim(), message: message.trim()});
    setOpen(false);
  };
  return (
    <Sheet
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      label={title}
      backgroundColor={colors.white}
      header={
        <CustomText
          accessibilityRole="header"
          type="P1_BOLD"
          textAlign="center"
          style={styles.title}>
          {title}
        </CustomText>
      }>
      <StickerForm
        sticker={state.custom_sticker}
        vendorLogo={state.product?.vendor_logo}
        onSave={save}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({title: {paddingTop: wp(4), paddingBottom: wp(12)}});
