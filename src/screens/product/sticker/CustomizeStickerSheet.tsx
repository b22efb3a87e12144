import {type Ref, useImperativeHandle, useState} from 'react';

import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import type {CustomSticker} from '@/records/productDetails';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';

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
    <Sheet isOpen={isOpen} onClose={() => setOpen(false)} title={title}>
      <StickerForm
        sticker={state.custom_sticker}
        vendorLogo={state.product?.vendor_logo}
        onSave={save}
      />
    </Sheet>
  );
}
