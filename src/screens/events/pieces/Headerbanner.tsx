import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {Carousel} from '@/components/Carousel';
import {CustomText} from '@/components/CustomText';
import type {Drawing} from '@/components/Icon';
import {PageDots} from '@/components/PageDots';
import {Picture} from '@/components/Picture';
import {Tag} from '@/components/Tag';
import {VideoView} from '@/components/VideoView';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useGo} from '@/hooks/useGo';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import type {EventCard, EventMedia} from '@/records/event';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, normalize, wp} from '@/utils/sizing';

import {OwnMark} from './OwnMark';

type Tags = EventCard['tags'];
type Slide = {media: EventMedia; tags: Tags; event?: EventCard};

type Props = {
  /** Of one event; or events, each with its card over the picture. */
  media?: EventMedia[];
  events?: EventCard[];
  tags?: Tags;
};

export const BANNER_HEIGHT = 325;
const TURN_MS = 7000;
const FEW_TAGS = 4;
const MARKS: Partial<Record<string, string | Drawing>> = {
  rating: 'star-fill',
  movaro_booking: OwnMark,
};

const slidesOf = ({media = [], events = [], tags = []}: Props): Slide[] => [
  ...media.map(one => ({media: one, tags})),
  ...events.map(event => ({
    media: event.media ?? {url: event.logo ?? ''},
    tags: event.tags,
    event,
  })),
];

/** Pictures and films that turn by themselves while somebody looks. */
export function Headerbanner(props: Props) {
  const text = useText();
  const progress = useSharedValue(0);
  const slides = slidesOf(props);
  return (
    <View style={styles.banner}>
      <Carousel
        loop
        data={slides}
        progress={progress}
        autoAdvanceMs={TURN_MS}
        accessibilityLabel={text('event_pictures', 'Pictures')}
        renderItem={({item, index, isActive}) => (
          <BannerSlide slide={item} position={index} isActive={isActive} />
        )}
      />
      <View pointerEvents="none" style={styles.dots}>
        <PageDots
          progress={progress}
          count={slides.length}
          size={8}
          color="rgba(128, 128, 128, 0.4)"
          activeColor={colors.white}
          activeWidth={16}
        />
      </View>
    </View>
  );
}

type SlideProps = {slide: Slide; position: number; isActive: boolean};

function BannerSlide({slide: {media, tags, event}, position, isActive}: SlideProps) {
  const text = useText();
  // Each film starts silent, also when the customer comes back to it or to the page.
  const [isMuted, setMuted] = useState(true);
  const isSeen = useIsSeen();
  const isFilm = media.type === 'video';
  const poster = media.poster ?? media.thumbnail ?? media.image ?? event?.logo;
  if (!(isActive && isSeen) && !isMuted) {
    setMuted(true);
  }
  return (
    <View style={styles.slide}>
      {isFilm && isActive ? (
        <VideoView loop source={media.url} poster={poster} muted={isMuted} style={styles.fill} />
      ) : (
        <Picture source={isFilm ? poster : media.url} style={styles.fill} />
      )}
      <View style={[styles.over, event ? styles.overDots : styles.overSheet]}>
        <View style={styles.tags}>
          {tags.slice(0, FEW_TAGS).map(({type, title, text: words}, index) => (
            <Tag
              key={`${type} ${index}`}
              tone="dark"
              icon={MARKS[type ?? '']}
              label={title || words}
            />
          ))}
          {tags.length > FEW_TAGS && <Tag tone="dark" label={`+${tags.length - FEW_TAGS}`} />}
          {isFilm && isActive && (
            <CircleButtonV2
              size="small"
              iconName={isMuted ? 'volume-mute-line' : 'volume-up-line'}
              accessibilityLabel={
                isMuted ? text('event_unmute', 'Unmute video') : text('event_mute', 'Mute video')
              }
              onPress={() => setMuted(!isMuted)}
            />
          )}
        </View>
        {event && <BottomCard event={event} position={position} />}
      </View>
    </View>
  );
}

function BottomCard({event, position}: {event: EventCard; position: number}) {
  const text = useText();
  const go = useGo();
  const {currency} = useCurrencyFormatter();
  const {event_slug, min_price: price} = event;
  const category = event.tags.find(({type}) => type === 'category')?.title;
  const costs =
    price === 0
      ? text('free', 'Free')
      : `${text('start_from', 'Start from')} ${currency(price, {codeLast: true})}`;

  function onEventPress() {
    AnalyticService.recordEvent('ticket_event_banner_clicked', null, {
      'Screen Name': 'Event Details',
      ticket_event_name: event_slug,
      ticket_event_position: position,
      ticket_event_banner_id: event.id,
    });
    go('Events', 'EventDetails', {event_slug});
  }
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onEventPress}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}>
      <Picture source={event.logo} style={styles.logo} />
      <View style={styles.words}>
        <CustomText type="P1_MEDIUM" line={2} color={colors.white}>
          {event.name}
        </CustomText>
        <CustomText type="P3" line={1} color={colors.white}>
          {[price === undefined ? '' : costs, category].filter(Boolean).join(' - ')}
        </CustomText>
        {!event.is_date_hide && event.super_text ? (
          <CustomText type="P3" line={1} color={colors.white}>
            {event.super_text}
          </CustomText>
        ) : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {height: BANNER_HEIGHT, backgroundColor: colors.TextSelected},
  slide: {height: BANNER_HEIGHT},
  fill: {width: '100%', height: '100%'},
  dots: {position: 'absolute', bottom: hp(32), start: 0, end: 0, alignItems: 'center'},
  over: {position: 'absolute', start: wp(16), end: wp(16), gap: hp(12)},
  overDots: {bottom: hp(50)},
  overSheet: {bottom: 66},
  tags: {flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    padding: wp(8),
    borderRadius: normalize(20),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  pressed: {opacity: 0.8},
  logo: {width: wp(56), height: wp(56), borderRadius: normalize(16)},
  words: {flex: 1, gap: 2},
});
