import Svg, {Circle, Path, Rect} from 'react-native-svg';

import {type Drawing, Icon} from '@/components/Icon';
import {BLACK, WHITE} from '@/constants/palette';

const glyph = (name: string, usualSize = 24, usualColor = BLACK): Drawing =>
  function Glyph({size, width, color = usualColor}) {
    return <Icon name={name} size={size ?? width ?? usualSize} color={color} />;
  };

/** A way to pay, as a plain card in its colours. The brands' own marks are not ours to ship. */
const card = (ground: string, accent: string): Drawing =>
  function Card({size, width = size ?? 32}) {
    return (
      <Svg width={width} height={(width * 2) / 3} viewBox="0 0 36 24">
        <Rect width={36} height={24} rx={4} fill={ground} />
        <Path d="M6 17h12" stroke={WHITE} strokeWidth={2} strokeLinecap="round" />
        <Circle cx={27} cy={9} r={4} fill={accent} />
      </Svg>
    );
  };

/** The small pictures of vendors' and events' pages. */
export const VendorInfoPageImages = Object.freeze({
  CloseIcon: glyph('close'),
  Bike: glyph('e-bike'),
  Clock: glyph('time'),
  CreditCard: glyph('bank-card'),
  BitCoinSmall: glyph('hand-coin', 16),
  Distance: glyph('route'),
  Location: glyph('map-pin'),
  MasterCard: card('#2B2B33', '#F2792B'),
  Money: glyph('cash'),
  MoneySmall: glyph('cash', 16),
  Notepad: glyph('file-text'),
  StarIcon: glyph('star'),
  Vector: glyph('navigation'),
  VisaCard: card('#1F3A93', '#F5B83D'),
  Wallet: glyph('wallet'),
  WalletSmall: glyph('wallet', 16),
  ApplePay: card(BLACK, WHITE),
  vendor_infoApplePay: card(BLACK, WHITE),
  order_infoGooglePay: card('#55595F', '#4C9A5B'),
  vendor_infoVisa: card('#1F3A93', '#F5B83D'),
  order_infoMastercard: card('#2B2B33', '#F2792B'),
  vendor_infoPayPal: card('#17407F', '#3FA3E0'),
  vendor_info_share: glyph('upload'),
  vendor_share: glyph('upload'),
  vendor_share_prime: glyph('upload', 24, WHITE),
});
