import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {useText} from '@/hooks/useText';
import {ButtonDock, dockButton} from '@/screens/pearls/join/form/ButtonDock';
import {PearlAlert} from '@/screens/pearls/join/form/PearlAlert';
import {SectionHeader} from '@/screens/pearls/join/form/SectionHeader';
import {InterestsSkeleton} from '@/screens/pearls/join/form/skeletons';
import {StepFrame} from '@/screens/pearls/join/form/StepFrame';
import {resolveLabel} from '@/screens/pearls/join/resolveLabel';
import {useJoinClub} from '@/screens/pearls/join/useJoinClub';
import {useJoinContent} from '@/screens/pearls/join/useJoinContent';
import {useViewEvent} from '@/screens/pearls/join/useViewEvent';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsLoading} from '@/store/pearls/pearlsSelectors';
import {hp, wp} from '@/utils/sizing';

import {mapApiSectionToInterestSection, type Preferences, toggled} from './interestRules';
import {InterestSection} from './InterestSection';

const CLOSE_EVENT = 'loyalty_interests_close_click';

/** The last step of the joining form. */
export default function PearlsInterests() {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const {content, status, failure, retry} = useJoinContent();
  const isLoading = useAppSelector(selectPearlsLoading);
  const {join, isJoining} = useJoinClub();
  const [preferences, setPreferences] = useState<Preferences>({});
  const [isAlertShown, setAlertShown] = useState(false);
  useViewEvent('loyalty_interests_viewed');

  if (!content && status === 'failed') {
    return (
      <StepFrame step={2} closeEvent={CLOSE_EVENT}>
        <LoadFailure message={failure} onRetry={retry} />
      </StepFrame>
    );
  }
  if (!content || isLoading) {
    return <InterestsSkeleton />;
  }
  return (
    <StepFrame step={2} closeEvent={CLOSE_EVENT}>
      <List
        data={content.sections.map(mapApiSectionToInterestSection)}
        recycle={false}
        keyExtractor={({id}) => id}
        renderItem={({item}) => (
          <InterestSection
            section={item}
            selectedIds={preferences[item.id] ?? []}
            onToggle={id => setPreferences(chosen => toggled(chosen, item.id, id))}
          />
        )}
        ListHeaderComponent={
          <View style={styles.header}>
            <SectionHeader
              title={resolveLabel(content.title)}
              subtitle={resolveLabel(content.subtitle)}
            />
          </View>
        }
        gap={hp(24)}
        contentContainerStyle={{paddingBottom: bottom + hp(90)}}
      />
      <ButtonDock>
        <ButtonV2
          variant="primary_light"
          isLoading={isJoining}
          onPress={() =>
            join({
              clickEvent: 'loyalty_interests_join_click',
              body: {preferences},
              onNoInterest: () => setAlertShown(true),
            })
          }
          style={dockButton.pill}
          labelStyle={dockButton.label}>
          {text('join', 'Join')}
        </ButtonV2>
      </ButtonDock>
      <PearlAlert
        visible={isAlertShown}
        message={text('pearl_preferences_title', 'Select at least one category to continue')}
        setVisible={setAlertShown}
      />
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  header: {paddingTop: hp(16), paddingBottom: hp(24), paddingHorizontal: wp(16)},
});
