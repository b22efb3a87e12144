import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ChoiceRow} from '@/components/ChoiceRow';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import type {ExtraOffer} from '@/records/flight';
import type {Id} from '@/records/shape';
import {wp} from '@/utils/sizing';

import {titleOf} from './extrasChoice';
import {useFareFormatter} from './useFareFormatter';

type Props = {
  icon: string;
  /** Above the choice. */
  label?: string;
  prompt: string;
  /** Whose choice it is, for screen readers. */
  name: string;
  /** Of what is chosen, as it is written. */
  price?: string;
  offers: ExtraOffer[];
  chosenId: Id | undefined;
  isOpen: boolean;
  disabled?: boolean;
  onToggle: () => void;
  onChoose: (offer: ExtraOffer) => void;
  /** Stands first in the open list. */
  none?: ReactNode;
  /** Beside the box. */
  end?: ReactNode;
};

/** A box with the chosen bag or meal. It opens the list of offers below it. */
export function ExtraField(props: Props) {
  const {icon, label, prompt, name, price, offers, chosenId, isOpen, disabled} = props;
  const {currency} = useFareFormatter();
  const chosen = offers.find(({id}) => id === chosenId);
  const title = chosen ? titleOf(chosen) : prompt;
  return (
    <View>
      <View style={styles.line}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[label, title, chosen && price, name].filter(Boolean).join(', ')}
          aria-expanded={isOpen}
          disabled={disabled}
          onPress={() => {
            haptic('impactLight');
            props.onToggle();
          }}
          style={({pressed}) => [styles.box, (pressed || disabled) && styles.pressed]}>
          <Icon name={icon} size={wp(20)} color={chosen ? colors.primary : colors.TextUnselected} />
          <View style={styles.words}>
            {label ? (
              <CustomText type="P3" color={colors.TextUnselected}>
                {label}
              </CustomText>
            ) : null}
            <CustomText
              type="P2_MEDIUM"
              line={1}
              color={chosen ? colors.TextSelected : colors.TextUnselected}>
              {title}
            </CustomText>
          </View>
          {chosen && price ? (
            <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
              {price}
            </CustomText>
          ) : null}
          <Icon
            name={isOpen ? 'arrow-up-s' : 'arrow-down-s'}
            size={wp(20)}
            color={colors.TextUnselected}
          />
        </Pressable>
        {props.end}
      </View>
      {isOpen && (
        <View accessibilityRole="radiogroup" style={styles.offers}>
          {chosen && props.none}
          {offers.map(offer => (
            <ChoiceRow
              key={offer.id}
              title={titleOf(offer)}
              isChosen={offer.id === chosenId}
              disabled={disabled}
              onPress={() => props.onChoose(offer)}
              price={currency(offer.amount, {cents: true})}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: wp(52),
    paddingVertical: wp(8),
    paddingHorizontal: wp(12),
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: wp(16),
  },
  pressed: {opacity: 0.6},
  words: {flex: 1, gap: 2},
  offers: {marginTop: wp(8)},
});
