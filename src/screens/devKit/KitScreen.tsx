import {Sideways} from '@brevant/design-system';
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {_styles} from '@/components/theme';
import {ARABIC, ENGLISH} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {changeLanguage} from '@/store/app/changeLanguage';
import {useAppDispatch} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {Chip} from './Controls';
import {SECTIONS} from './sections';

/** Every piece of the kit, to be looked at and tried. */
export default function KitScreen() {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState(0);
  const Section = SECTIONS[shown]?.Section;

  const changeSide = () =>
    isRTL() ? changeLanguage(dispatch, ENGLISH, 'en') : changeLanguage(dispatch, ARABIC, 'ar');
  return (
    <View style={_styles.main}>
      <TopNavbarV3
        left="go_back"
        title="Kit"
        disableCurve
        disableShadow
        right={
          <ButtonV2 variant="secondary" size="xxs" onPress={changeSide}>
            {isRTL() ? 'English' : 'عربي'}
          </ButtonV2>
        }
      />
      <View style={styles.tabs}>
        <Sideways>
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
        </Sideways>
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
