import {PEARL_TIER_LEVEL} from '@/constants/enumerations';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

const {BRONZE, SILVER, GOLD, PLATINUM, DIAMOND} = PEARL_TIER_LEVEL;

/** The diameter of a tier's pearl, and the height of the hub's pager. */
export const PEARL_SIZE = wp(160);

type Colors = readonly [string, ...string[]];
type Table = Readonly<Record<PEARL_TIER_LEVEL, Colors> & Record<number, Colors | undefined>>;

const bgcolors: Table = {
  [BRONZE]: ['#C95909'],
  [SILVER]: ['#AF7ABF'],
  [GOLD]: ['#FFA742'],
  [PLATINUM]: ['#E273A3'],
  [DIAMOND]: ['#F9F2FD', '#FFDBFC'],
};

/** Inside, outside. */
const pearlShadows: Table = {
  [BRONZE]: ['#9B3F1E', '#BB4135'],
  [SILVER]: ['#817892', '#817892'],
  [GOLD]: ['#C56103', '#C56103'],
  [PLATINUM]: ['#945580', '#945580'],
  [DIAMOND]: ['#927589', '#927589'],
};

/** Start, end. */
const pearlProgressColors: Table = {
  [BRONZE]: ['#D87D5C', '#D87D5C'],
  [SILVER]: ['#C2B5D5', '#C2B5D5'],
  [GOLD]: ['#F7A465', '#F7A465'],
  [PLATINUM]: ['#D1A0BF', '#D1A0BF'],
  [DIAMOND]: ['#B6BCEB', '#E3D2F4'],
};

/** Edge, middle, edge. */
const textColors: Table = {
  [BRONZE]: ['rgba(216, 125, 92, 0.20)', '#D87D5C', 'rgba(216, 125, 92, 0.20)'],
  [SILVER]: ['rgba(150, 135, 173, 0.20)', '#9687AD', 'rgba(150, 135, 173, 0.20)'],
  [GOLD]: ['rgba(224, 130, 59, 0.20)', '#E0823B', 'rgba(224, 130, 59, 0.20)'],
  [PLATINUM]: ['rgba(196, 146, 178, 0.20)', '#C492B2', 'rgba(196, 146, 178, 0.20)'],
  [DIAMOND]: ['rgba(173, 154, 218, 0.20)', '#AD9ADA', 'rgba(173, 154, 218, 0.20)'],
};

/** The built-in colours, for those that the server leaves out. Without a level, the customer's own counts. */
export function usePearlFallback() {
  const ownLevel = useAppSelector(state => selectPearlLoyaltyData(state)?.tier_level);
  const entryOf = (table: Table, level?: number) => table[level || ownLevel || BRONZE];
  const lookUpIn = (table: Table) => (index: number, level?: number) => {
    const entry = entryOf(table, level);
    return entry?.[index] ?? entry?.[0] ?? table[BRONZE][0];
  };
  return {
    getPearlBgFallback: lookUpIn(bgcolors),
    getPearlShadowFallback: lookUpIn(pearlShadows),
    getPearlProgressFallback: lookUpIn(pearlProgressColors),
    getPearlTextFallback: (level?: number, index = 0) =>
      entryOf(textColors, level)?.[index] ?? textColors[BRONZE][index],
  };
}
