import type {ReactNode} from 'react';
import {View} from 'react-native';

import {RowBoundary} from '@/components/RowBoundary';
import {FastingTimeBanner} from '@/screens/home/countdown/FastingTimeBanner';
import {HeaderHomeTapArea} from '@/screens/home/header/HeaderHomeTapArea';
import {OrderTrackHome} from '@/screens/home/live/OrderTrackHome';
import {HomeBannerPager} from '@/screens/home/pager/HomeBannerPager';

const PIECES = [HeaderHomeTapArea, OrderTrackHome, HomeBannerPager, FastingTimeBanner];

/** What stands above the rows. These are no cells: recycling would end their timers and subscriptions. */
export function ListTop({children}: {children: ReactNode}) {
  return (
    <View>
      {PIECES.map((Piece, index) => (
        <RowBoundary key={index} of={Piece}>
          <Piece />
        </RowBoundary>
      ))}
      {children}
    </View>
  );
}
