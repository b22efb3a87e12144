import {useRef} from 'react';
import {Pressable, type ScrollView, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {SheetPane} from '@/components/sheet/SheetPane';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp} from '@/utils/sizing';

const ROW = hp(48);
const COLUMNS = 3;

type Props = {first: number; last: number; chosen: number; onPick: (year: number) => void};

/** Newest first; it opens at the chosen year. */
export function YearGrid({first, last, chosen, onPick}: Props) {
  const scroller = useRef<ScrollView>(null);
  const years = Array.from({length: last - first + 1}, (_, index) => last - index);
  const showChosen = () => {
    const y = Math.max(ROW * Math.floor(years.indexOf(chosen) / COLUMNS) - hp(120), 0);
    scroller.current?.scrollTo({y, animated: false});
  };
  return (
    <SheetPane
      ref={scroller}
      showsVerticalScrollIndicator={false}
      onContentSizeChange={showChosen}
      contentContainerStyle={styles.grid}>
      {years.map(year => (
        <Pressable
          key={year}
          accessibilityRole="radio"
          aria-checked={year === chosen}
          onPress={() => onPick(year)}
          style={[styles.year, year === chosen && styles.chosen]}>
          <CustomText
            type="P1_MEDIUM"
            color={year === chosen ? pearlsTheme.text_on_dark : pearlsTheme.text}>
            {year}
          </CustomText>
        </Pressable>
      ))}
    </SheetPane>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  year: {alignItems: 'center', justifyContent: 'center', width: '33.33%', height: ROW},
  chosen: {borderRadius: ROW, backgroundColor: pearlsTheme.brand},
});
