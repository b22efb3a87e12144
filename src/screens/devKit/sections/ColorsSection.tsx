import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Colors} from '@/components/theme';
import {Piece} from '@/screens/devKit/Piece';
import {wp} from '@/utils/sizing';

type Tree = {[name: string]: string | readonly string[] | Tree};

/** Every colour below a group, named by its path. */
const flat = (group: Tree, path = ''): {name: string; color: string}[] =>
  Object.entries(group).flatMap(([name, value]) => {
    if (typeof value === 'string') {
      return {name: path + name, color: value};
    }
    return Array.isArray(value)
      ? value.map((color: string, index) => ({name: `${path}${name} ${index + 1}`, color}))
      : flat(value as Tree, `${path}${name}.`);
  });

const {colors, ...constants} = Colors;
const {app, ...rest} = colors;

export function ColorsSection() {
  return (
    <>
      <Swatches name="Colors" group={constants} />
      <Swatches name="colors" group={rest} />
      <Swatches name="colors.app" group={app} />
    </>
  );
}

function Swatches({name, group}: {name: string; group: Tree}) {
  return (
    <Piece name={name}>
      <View style={styles.grid}>
        {flat(group).map(({name: member, color}) => (
          <View key={member} style={styles.cell}>
            <View style={[styles.swatch, {backgroundColor: color}]} />
            <CustomText type="P5_MEDIUM" line={2}>
              {member}
            </CustomText>
            <CustomText type="P5" line={1} color={colors.secondary.text}>
              {color}
            </CustomText>
          </View>
        ))}
      </View>
    </Piece>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(12)},
  cell: {width: wp(68)},
  swatch: {
    height: wp(44),
    marginBottom: 4,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: wp(12),
  },
});
