import {ButtonPrimary} from '@brevant/design-system';
import {type Ref, useImperativeHandle, useState} from 'react';

import {isRTL} from '@/device/direction';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {Dock} from '@/screens/shoppingList/pieces/frame';
import {ListSheet, type SheetHandle, TALL_SHEET} from '@/screens/shoppingList/pieces/ListSheet';
import {SaveListPopUp} from '@/screens/shoppingList/pieces/SaveListPopUp';
import {useOPSettings} from '@/screens/shoppingList/shared/useOPSettings';
import {useShoppingListContext} from '@/screens/shoppingList/ShoppingListContext';
import {useShoppingList} from '@/screens/shoppingList/useShoppingList';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {useAppSelector} from '@/store/hooks';
import {selectTotal} from '@/store/shoppingList/selectors';

import {LastOrderGrid} from './LastOrderGrid';

/** The products of the last order at the chosen vendor, to pick for a list or to buy again. */
export function ReorderPopUp({ref}: {ref: Ref<SheetHandle>}) {
  const text = useText();
  const go = useGo();
  const {vendorId} = useShoppingListContext();
  const {isSaveFeatureEnabled} = useOPSettings();
  const hasPicks = useAppSelector(state => selectTotal(state) > 0);
  const [isOpen, setOpen] = useState(false);
  /** Each opening is another list, which must not be offered the name of the last. */
  const [opening, setOpening] = useState(0);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({
    open() {
      setOpening(count => count + 1);
      setOpen(true);
    },
    close,
  }));
  const {saveListPopUpRef, onSave, onProductPress, ...picking} = useShoppingList({onSaved: close});

  // The sheet would cover the page that opens.
  const leaveFor =
    <Given extends unknown[]>(open: (...given: Given) => void) =>
    (...given: Given) => {
      close();
      open(...given);
    };

  return (
    <>
      <ListSheet
        title={text('lists_last_order', 'From your last order')}
        isOpen={isOpen}
        onClose={close}
        height={TALL_SHEET}
        scrolls={false}>
        {vendorId ? (
          <LastOrderGrid
            vendorId={vendorId}
            onSelectPress={picking.onSelectPress}
            onDeselectPress={picking.onDeselectPress}
            onProductPress={isSaveFeatureEnabled ? undefined : leaveFor(onProductPress)}
          />
        ) : null}
        {isSaveFeatureEnabled ? (
          <Dock>
            <ButtonPrimary
              fullWidth
              arabic={isRTL()}
              label={text('save_shopping_list', 'Save shopping list')}
              disabled={!hasPicks}
              onPress={() => saveListPopUpRef.current?.open()}
            />
          </Dock>
        ) : (
          <ProgressCart
            overlay
            VendorDetails={{id: vendorId ?? undefined}}
            onPress={leaveFor(() => go('Common', 'Basket'))}
          />
        )}
      </ListSheet>
      <SaveListPopUp key={opening} ref={saveListPopUpRef} onSave={onSave} />
    </>
  );
}
