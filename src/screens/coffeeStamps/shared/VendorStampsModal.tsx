import {type Ref, useImperativeHandle, useState} from 'react';

import type {ModalizeHandle} from '@/components/feedback/CustomModalize';
import {useText} from '@/hooks/useText';

import {StampSheet} from './StampSheet';
import {StampsRow} from './StampsRow';
import {useVendorStamps} from './useVendorStamps';

/** The open vendor's stamp card, and how far the next free drink is. */
export function VendorStampsModal({vendorId, ref}: {vendorId: number; ref: Ref<ModalizeHandle>}) {
  const text = useText();
  const {currentStamps, redeemAmount, readyToClaim, hasFreeDrink, stickers, popup, vendorName} =
    useVendorStamps(vendorId);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true), close}));

  const left = String(Math.max(redeemAmount - currentStamps, 0));
  const place = vendorName && `${text('stamps_at', ' at ')}${vendorName}`;
  const usual = hasFreeDrink
    ? {
        title: text('stamps_ready_title', "You've Earned a Free Drink!"),
        line: text(
          'stamps_ready_text',
          "Choose a drink with the stamp badge and add it to your basket. We'll apply your reward automatically",
        ),
        button: text('stamps_choose_drink', 'Choose a drink'),
      }
    : {
        title: text('stamps_left_title', '{left} More Stamps to a Free Drink').replace(
          '{left}',
          left,
        ),
        line: text(
          'stamps_left_text',
          "You've earned {held} stamps{place}. Just {left} more to unlock a free drink",
        )
          .replace('{held}', String(currentStamps))
          .replace('{left}', left)
          .replace('{place}', () => place),
        button: text('stamps_got_it', 'Got it'),
      };

  return (
    <StampSheet
      isOpen={isOpen}
      onClose={close}
      title={popup?.title || usual.title}
      description={popup?.sub_text || usual.line}
      note={popup?.note}
      buttonLabel={popup?.cta_text || usual.button}>
      <StampsRow
        current={currentStamps}
        redeemAmount={redeemAmount}
        readyToClaim={readyToClaim}
        stickers={stickers}
      />
    </StampSheet>
  );
}
