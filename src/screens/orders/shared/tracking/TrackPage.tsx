import {Children, type ReactNode, useState} from 'react';
import {RefreshControl, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useBarBottom} from '@/components/headers/barPlace';
import {LoadFailure} from '@/components/LoadStates';
import {RowBoundary} from '@/components/RowBoundary';
import {colors} from '@/constants/palette';

import {OrderTrackHeader} from './OrderTrackHeader';
import {TrackBones} from './TrackBones';
import type {useFollowed} from './useFollowed';

/** The header is white once the map has been scrolled this far. */
const FADE_POINTS = 180;

/** The cards of a page; one that cannot be drawn costs only itself. */
export const Sections = ({children, of}: {children: ReactNode; of: unknown}) =>
  Children.map(children, section => <RowBoundary of={of}>{section}</RowBoundary>);

type Props = Pick<ReturnType<typeof useFollowed>, 'status' | 'failure' | 'ForceRefresh'> & {
  title: string;
  description: string;
  /** What begins at the page's upper edge, below the header. */
  hero?: 'map' | 'cover';
  onBack: () => void;
  onHelp?: () => void;
  /** The cards, once they are known. */
  children?: ReactNode;
};

/** The frame of a page that follows something: its header over a map, the cards below, a pull to refresh. */
export function TrackPage(props: Props) {
  const {title, description, hero, status, failure, ForceRefresh, children} = props;
  const headerHeight = useBarBottom();
  const {bottom} = useSafeAreaInsets();
  const [scrolledShare, setScrolledShare] = useState(0);
  const [isPulled, setPulled] = useState(false);
  if (isPulled && status !== 'loading') {
    setPulled(false);
  }

  // In tenths, so that the page is not drawn again for every point.
  const handleScroll = (offset: number) =>
    setScrolledShare(Math.round(Math.min(Math.max(offset / FADE_POINTS, 0), 1) * 10) / 10);

  return (
    <View style={styles.page}>
      <OrderTrackHeader
        title={title}
        description={description}
        backgroundOpacity={hero === 'map' ? scrolledShare : 1}
        onBackPress={props.onBack}
        onHelpPress={props.onHelp}
      />
      {children ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={32}
          onScroll={({nativeEvent}) => handleScroll(nativeEvent.contentOffset.y)}
          contentContainerStyle={{
            paddingTop: hero ? 0 : headerHeight + 4,
            paddingBottom: bottom + 12,
          }}
          refreshControl={
            <RefreshControl
              refreshing={isPulled}
              progressViewOffset={headerHeight}
              onRefresh={() => {
                ForceRefresh();
                setPulled(true);
              }}
            />
          }>
          {children}
        </ScrollView>
      ) : status === 'failed' ? (
        <LoadFailure message={failure} onRetry={ForceRefresh} />
      ) : (
        <TrackBones />
      )}
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: colors.background}});
