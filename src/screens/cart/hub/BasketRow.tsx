import {useText} from '@/hooks/useText';
import {formatMinutes} from '@/i18n/measures';
import type {VendorStatus} from '@/records/routes/baskets';
import {useAppSelector} from '@/store/hooks';
import {selectBasketWarning} from '@/store/orderPlacing/findings';
import {toImageUrl} from '@/utils/pictures';

import {type BasketCard, STARS_MERGED} from './cards';
import {MultiCartItem} from './MultiCartItem';
import {INSTANT} from './useFocusValidation';
import type {HubList} from './useHubList';
import {isErrorStatus} from './useVendorStatuses';

type Props = {
  card: BasketCard;
  list: HubList;
  status?: VendorStatus;
  onViewBasket: (card: BasketCard) => void;
  onAddMore: (card: BasketCard) => void;
};

/** Gives a card its words and pictures. */
export function BasketRow({card, list, status, onViewBasket, onAddMore}: Props) {
  const text = useText();
  const base = useAppSelector(state => state.splash.splashData.image_url);
  const watermark = useAppSelector(
    state => state.splash.splashData.background_image?.watermarklogo,
  );
  const {vendorName, basketId, etaLabel, deliveryTimeMin, deliveryTimeMax} = card.first;
  const warning = useAppSelector(state => selectBasketWarning(state, basketId));

  const addresses = (pictures: (string | undefined)[]) =>
    pictures.map(picture => toImageUrl(picture || watermark, base)).filter(Boolean);
  const name = card.id === STARS_MERGED ? text('the_stars', 'The Ridir') : vendorName;
  const minutes = [...new Set([deliveryTimeMin, deliveryTimeMax])].filter(Boolean).join('-');
  const time =
    etaLabel === INSTANT
      ? text('hub_instant', 'Instant')
      : minutes
        ? formatMinutes(minutes)
        : etaLabel;

  return (
    <MultiCartItem
      title={status?.vendor_name || name || text('basket', 'Basket')}
      description={status?.branch_name || (card.isTakeaway ? undefined : time)}
      statusText={status?.status_text ?? (card.isTakeaway ? undefined : warning)}
      statusIsError={status ? isErrorStatus(status) : true}
      vendorImages={addresses(card.logos)}
      productImages={addresses(card.pictures)}
      subtotal={card.subtotal}
      originalSubtotal={card.originalSubtotal}
      isTakeaway={card.isTakeaway}
      showTakeawayHint={card.isTakeaway && list.isTogether}
      showCheckbox={list.selectable.includes(card)}
      isSelected={list.selected.includes(card)}
      canViewBasket={status?.can_view_basket !== false}
      onToggleSelect={() => list.toggle(card)}
      onViewBasket={() => onViewBasket(card)}
      onAddMore={() => onAddMore(card)}
    />
  );
}
