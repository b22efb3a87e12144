import type {ReactNode} from 'react';

import {Icon} from '@/components/Icon';
import ProSvg from '@/components/icons/ProSvg';
import {Picture} from '@/components/Picture';
import {colors, type Gradient} from '@/constants/palette';
import {PayLaterIcon} from '@/payment/payLater/PayLaterIcon';
import {wp} from '@/utils/sizing';

import {PromoType} from './labelKinds';

type Corner = {x: number; y: number};

export type LabelScheme = {
  ItemBG: string;
  /** Of the round area that holds the icon. */
  IconBG: string;
  textColor: string;
  IconComponent: ReactNode;
  useGradient?: boolean;
  gradientColors?: Gradient;
  gradientStart?: Corner;
  gradientEnd?: Corner;
  iconContainerSize?: number;
};

const INK = '#000000';
const BRONZE = '#704E22';
const lavenderPromo = {ItemBG: '#F1ECFD', IconBG: '#C3ABF5', textColor: INK};
const shimmering = {
  ItemBG: 'transparent',
  IconBG: 'transparent',
  textColor: INK,
  useGradient: true,
};

export const DEFAULT_GRADIENT = {
  colors: ['#DDF3FF', '#F0E4FF', '#FFE6EF'],
  start: {x: 0.85, y: 0.05},
  end: {x: 0.15, y: 0.95},
} as const;

const LAVENDER_ICONS: Partial<Record<string, string>> = {
  [PromoType.FREE_DELIVERY]: 'e-bike-2-line',
  [PromoType.TREASURE]: 'treasure',
  [PromoType.VENDOR_DISCOUNT]: 'percent-fill',
  [PromoType.PRODUCT_DISCOUNT]: 'percent-fill',
  [PromoType.PRODUCT_DISCOUNT_FLAT]: 'percent-fill',
  [PromoType.VOUCHER_FREE_DELIVERY]: 'percent-fill',
  [PromoType.DELIVER_BY]: 'e-bike-2-fill',
};

const INFO_ICONS: Partial<Record<string, string>> = {
  minSpending: 'hand-coin-fill',
  maxSavings: 'dashboard-3-fill',
  validity: 'calendar',
};

/** Colours and icon of a label, or of an info row of its sheet. `picture` is the label's own. */
export function getColorAndIcons(type: string, size = wp(16), picture?: string): LabelScheme {
  const icon = (name: string, color = INK) => <Icon name={name} size={size} color={color} />;
  const fitted = (side: number) =>
    picture ? (
      <Picture source={picture} resizeMode="contain" style={{width: side, height: side}} />
    ) : null;

  switch (type) {
    case PromoType.PRO_ONLY:
      return {
        ItemBG: '#F5ECFE',
        IconBG: '#D8B4FE',
        textColor: colors.white,
        IconComponent: <ProSvg width={size * 1.25} height={size * 1.25} />,
      };
    case PromoType.PAY_LATER:
      return {
        ItemBG: '#F3F2F7',
        IconBG: '#DFDFDF',
        textColor: INK,
        IconComponent: <PayLaterIcon uri={picture} size={size} />,
      };
    case PromoType.CASHBACK:
      return {...shimmering, IconComponent: icon('cash')};
    case PromoType.PEARLS:
      return {...shimmering, IconComponent: fitted(wp(24))};
    case PromoType.ORDER_AND_WIN:
      return {
        ...shimmering,
        textColor: BRONZE,
        gradientColors: ['#F6D58E', '#FFF3D1', '#F3CD7C'],
        gradientStart: {x: 0, y: 1},
        gradientEnd: {x: 1, y: 0},
        iconContainerSize: wp(26),
        IconComponent: fitted(size * 1.4) ?? icon('gift-fill', BRONZE),
      };
    default: {
      const infoIcon = INFO_ICONS[type];
      return infoIcon
        ? {
            ItemBG: 'white',
            IconBG: '#F3F6FB',
            textColor: '#F3F6FB',
            IconComponent: icon(infoIcon, colors.secondary.light),
          }
        : {...lavenderPromo, IconComponent: icon(LAVENDER_ICONS[type] ?? 'gift-fill')};
    }
  }
}
