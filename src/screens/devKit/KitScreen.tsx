import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {_styles} from '@/components/theme';
import {isRTL, setRTL} from '@/device/direction';
import {restartApp} from '@/device/restart';
import {wp} from '@/utils/sizing';

import {Chip} from './Controls';
import {SECTIONS} from './sections';

/** Every piece of the kit, to be looked at and tried. */
export default function KitScreen() {
  const [shown, setShown] = useState(0);
  const Section = SECTIONS[shown]?.Section;

  const mirror = () => {
    setRTL(!isRTL());
    restartApp().catch(() => {});
  };
  return (
    <View style={_styles.main}>
      <TopNavbarV3
        left="go_back"
        title="Kit"
        disableCurve
        disableShadow
        right={
          <ButtonV2 variant="secondary" size="xxs" onPress={mirror}>
            {isRTL() ? 'English' : 'عربي'}
          </ButtonV2>
        }
      />
      <View style={styles.tabs}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <View style={styles.tabRow}>
            {SECTIONS.map(({title}, index) => (
              <Chip
                key={title}
                label={title}
                isOn={index === shown}
                onPress={() => setShown(index)}
              />
            ))}
          </View>
        </ScrollView>
      </View>
      <ScrollView
        key={shown}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}>
        {Section && <Section />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {backgroundColor: '#fff'},
  tabRow: {flexDirection: 'row', gap: wp(6), paddingHorizontal: wp(16), paddingBottom: wp(12)},
  page: {gap: wp(24), padding: wp(16), paddingBottom: wp(48)},
});
