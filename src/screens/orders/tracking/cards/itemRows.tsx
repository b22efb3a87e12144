import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import type {OrderedProduct} from '@/records/orderTrack';
import {useAppSelector} from '@/store/hooks';
import {normalize} from '@/utils/sizing';

type Group = OrderedProduct['options'][number];

const DETAIL = {
  type: 'P3',
  color: colors.TextUnselected,
  lineHeight: normalize(isRTL() ? 24 : 18),
} as const;

export function RowsOfAdons({RowItem}: {RowItem: OrderedProduct['addons'][number]}) {
  const {currency} = useCurrencyFormatter();
  const {name_english, addon_cost: cost} = RowItem;
  return (
    <CustomText {...DETAIL} lineHeight={normalize(isRTL() ? 18 : 20)}>
      {cost === undefined ? name_english : `${name_english}( ${currency(cost)} )`}
    </CustomText>
  );
}

function RowsOfOptionsItems({RowItem}: {RowItem: Group['options'][number]}) {
  const {selectedCurrency} = useAppSelector(state => state.splash.splashData);
  const {currency} = useCurrencyFormatter(selectedCurrency);
  const {option_english_name: name, option_cost: cost} = RowItem;
  const price = cost === undefined ? '' : `(${currency(cost, {cents: true})}) `;
  return <CustomText {...DETAIL}>{`${name} ${price}`}</CustomText>;
}

export const RowsOfOptions = ({RowItem}: {RowItem: Group}) => (
  <CustomText {...DETAIL} type="P3_MEDIUM" color={colors.TextSelected}>
    {`${RowItem.group_english_name} `}
    {RowItem.options.map((option, index) => (
      <RowsOfOptionsItems key={index} RowItem={option} />
    ))}
  </CustomText>
);

export const RowsOfRemoves = ({RowItem}: {RowItem: OrderedProduct['removes'][number]}) => (
  <CustomText {...DETAIL}>{`${RowItem.item_name} `}</CustomText>
);
