import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, normalize, wp} from '@/utils/sizing';

import {type ConfirmationRow, getGivenNames, getOtherDetails} from './confirmationRows';

type Props = {
  isOpen: boolean;
  data: ConfirmationRow[];
  /** Both are called when the sheet has left. */
  onConfirm?: () => void;
  onEdit?: () => void;
  onClose: () => void;
};

const record = (event: string, component: string) =>
  AnalyticService.recordEvent(event, null, {'Screen Name': 'Confirmation', component});

/** A last look at the name: on a ticket it can hardly be changed. */
export function ConfirmationModal({isOpen, data, onConfirm, onEdit, onClose}: Props) {
  const text = useText();
  const next = useRef<() => void>(undefined);
  const title = text('flights_confirm_title', 'Confirm passenger details');
  const closeInto = (follow?: () => void) => {
    next.current = follow;
    onClose();
  };
  const goOn = () => {
    const follow = next.current;
    next.current = undefined;
    follow?.();
  };
  const details = getOtherDetails(data);

  return (
    <Sheet
      isOpen={isOpen}
      asks
      label={title}
      handle="over"
      handleColor="rgba(255, 255, 255, 0.5)"
      onClose={onClose}
      onClosed={goOn}>
      <Gradient colors={[colors.primary, colors.app.pro.dark]} style={styles.header}>
        <View style={styles.words}>
          <CustomText type="H3" accessibilityRole="header" color={colors.white}>
            {title}
          </CustomText>
          <CustomText type="P2" color={colors.white}>
            {text(
              'flights_confirm_hint',
              "Double-check that the passenger's name exactly matches their ID. Errors/inconsistencies may result in extra fees or denied boarding.",
            )}
          </CustomText>
        </View>
        <ConfirmShield />
      </Gradient>
      <SheetBody>
        <View style={styles.card}>
          <Detail label={text('flights_given_names', 'Given names')} value={getGivenNames(data)} />
          {details ? (
            <Detail label={text('flights_other_details', 'Other details')} value={details} />
          ) : null}
        </View>
        <View style={styles.buttons}>
          <ButtonV2
            flex
            size="medium"
            variant="secondary"
            onPress={() => {
              record('flights_confirmation_edit_clicked', 'edit_button');
              closeInto(onEdit);
            }}>
            {text('edit', 'Edit')}
          </ButtonV2>
          <ButtonV2
            flex
            size="medium"
            onPress={() => {
              record('flights_confirmation_confirm_clicked', 'confirm_button');
              closeInto(onConfirm);
            }}>
            {text('Confirm', 'Confirm')}
          </ButtonV2>
        </View>
      </SheetBody>
    </Sheet>
  );
}

const Detail = ({label, value}: {label: string; value: string}) => (
  <View style={styles.detail}>
    <CustomText type="P3" color={colors.TextUnselected}>
      {label}
    </CustomText>
    <CustomText type="P1_SB" color={colors.TextSelected}>
      {value}
    </CustomText>
  </View>
);

const ConfirmShield = () => (
  <Svg width={wp(70)} height={wp(70)} viewBox="0 0 70 70">
    <Path d="M35 4l25 9v19c0 16-10 28-25 34C20 60 10 48 10 32V13z" fill="#fff" fillOpacity={0.2} />
    <Path d="M35 12l18 6.5V32c0 11.5-7 20.5-18 25.5C24 52.5 17 43.5 17 32V18.5z" fill="#fff" />
    <Path
      d="M26.5 35l6 6L44 29"
      fill="none"
      stroke={colors.primary}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingTop: hp(28),
    paddingBottom: hp(20),
    paddingHorizontal: wp(16),
    marginBottom: hp(12),
  },
  words: {flex: 1, gap: hp(4)},
  card: {
    gap: hp(12),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.background,
  },
  detail: {gap: 2},
  buttons: {flexDirection: 'row', gap: wp(8)},
});
