import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {QRcodeView} from '@/components/QRcodeView';
import {colors} from '@/constants/palette';
import type {Invitation} from '@/records/pro';

export function InviteView({header, steps, invite_code, invite_link}: Invitation) {
  const [isEnlarged, setEnlarged] = useState(false);
  return (
    <>
      {header?.image ? <Picture source={{uri: header.image}} style={styles.banner} /> : null}
      {steps?.items.length && !isEnlarged ? (
        <View style={styles.section}>
          {steps.items.map(({title}, index) => (
            <View key={index} style={styles.row}>
              <View style={styles.number}>
                <CustomText type="P2_BOLD">{index + 1}</CustomText>
              </View>
              <CustomText type="P2" style={styles.filling}>
                {title}
              </CustomText>
            </View>
          ))}
        </View>
      ) : null}
      {invite_code && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={invite_code.title}
          aria-expanded={isEnlarged}
          disabled={!invite_link}
          onPress={() => setEnlarged(!isEnlarged)}
          style={[styles.section, styles.row, isEnlarged && styles.enlarged]}>
          {!isEnlarged && (
            <View style={styles.filling}>
              <CustomText type="P2_MEDIUM">{invite_code.title}</CustomText>
              <CustomText type="P3" color={colors.TextUnselected}>
                {invite_code.description}
              </CustomText>
            </View>
          )}
          {invite_link ? <QRcodeView value={invite_link} size={isEnlarged ? 248 : 50} /> : null}
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  banner: {aspectRatio: 3, borderRadius: 16},
  section: {gap: 12, padding: 14, borderRadius: 16, backgroundColor: colors.background},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  enlarged: {justifyContent: 'center', paddingHorizontal: 0},
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  filling: {flex: 1},
});
