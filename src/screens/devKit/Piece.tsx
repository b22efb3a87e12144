import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {_styles} from '@/components/theme';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {Controls} from './Controls';
import type {Control} from './useControls';

type Props = {
  /** The component's name. */
  name: string;
  /** Dark for pieces that lie on a dark or coloured page. */
  ground?: 'white' | 'grey' | 'dark';
  /** The piece fills the width, as a header does. */
  isWide?: boolean;
  controls?: Control[];
  children: ReactNode;
};

const GROUNDS = {white: colors.white, grey: colors.background, dark: colors.app.prime.container};

/** One component on its stage, with what can be changed below it. */
export function Piece({name, ground = 'white', isWide = false, controls, children}: Props) {
  return (
    <View>
      <CustomText type="P2_BOLD" color={colors.TextSelected} style={styles.name}>
        {name}
      </CustomText>
      <View style={[_styles.container, styles.card]}>
        <View style={[styles.stage, isWide && styles.wide, {backgroundColor: GROUNDS[ground]}]}>
          {children}
        </View>
        {controls && <Controls controls={controls} />}
      </View>
    </View>
  );
}

type OpenerProps = Pick<Props, 'name' | 'controls'> & {
  /** What the buttons say, the first one loudest, and what they open. */
  opens: Record<string, () => void>;
  /** What it opens as long as its state says so. */
  children?: ReactNode;
};

/** A component that a button opens. */
export const Opener = ({opens, children, ...piece}: OpenerProps) => (
  <Piece {...piece}>
    {Object.entries(opens).map(([label, open], index) => (
      <ButtonV2
        key={label}
        size="medium"
        variant={index > 0 ? 'secondary' : 'primary'}
        onPress={open}>
        {label}
      </ButtonV2>
    ))}
    {children}
  </Piece>
);

const styles = StyleSheet.create({
  name: {paddingHorizontal: wp(4), paddingBottom: wp(8)},
  card: {borderRadius: wp(20)},
  stage: {gap: wp(12), padding: wp(16), borderBottomWidth: 1, borderColor: colors.background},
  wide: {padding: 0},
});
