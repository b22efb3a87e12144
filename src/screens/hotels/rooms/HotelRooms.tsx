import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {ChoiceRow} from '@/components/ChoiceRow';
import {CustomText} from '@/components/CustomText';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {RoomGroup, RoomOption} from '@/records/hotel';
import {PriceDetails} from '@/screens/hotels/list/HotelFacts';
import {wp} from '@/utils/sizing';

import {AmanityItem} from './AmanityItem';
import {Cancellation} from './Cancellation';
import {RoomPictures} from './RoomPictures';
import type {RoomChoice} from './useRoomChoices';

type Props = {
  item: RoomGroup;
  choice: RoomChoice;
  /** What the price is for: "2 nights, 1 room". */
  note: string;
  /** Opens the sheet with the room's details; in the sheet itself everything is open already. */
  onDetailPressed?: () => void;
  onSelect: () => void;
};

/** One room with the ways to book it. The price is that of the chosen one, for the whole stay. */
export function HotelRooms({item, choice, note, onDetailPressed, onSelect}: Props) {
  const text = useText();
  const {name, currency, options} = item;
  const {option, booked, chooseOption, choosePart} = choice;
  const wordsOf = ({labels}: RoomOption) => labels.map(label => text(label, label)).join(' · ');
  return (
    <Card>
      <RoomPictures pictures={item.images.map(({full_size}) => full_size)} name={name} />
      <View style={styles.row}>
        <CustomText
          type="H4"
          color={colors.TextSelected}
          accessibilityRole="header"
          style={styles.fill}>
          {name}
        </CustomText>
        {onDetailPressed && (
          <ButtonV2
            size="xs"
            variant="secondary"
            accessibilityLabel={`${text('room_details', 'Room details')}: ${name}`}
            onPress={onDetailPressed}>
            {text('hotel_room_more', 'Details')}
          </ButtonV2>
        )}
      </View>
      {item.beds.length > 0 && (
        <View style={styles.facts}>
          {item.beds.map(({count, type}) => (
            <AmanityItem key={type} iconName="hotel-bed-line" text={`${count ?? 1} ${type}`} />
          ))}
        </View>
      )}
      <View accessibilityRole="radiogroup" accessibilityLabel={name}>
        {options.map((one, index) => (
          <ChoiceRow
            key={index}
            title={one.title}
            subtitle={wordsOf(one)}
            isChosen={one === option}
            onPress={() => chooseOption(one)}
            price={one.price === undefined ? undefined : formatCurrency(one.price, currency)}
            priceLook={{type: 'P2_BOLD'}}
          />
        ))}
      </View>
      {option && option.options.length > 0 && (
        <View accessibilityRole="radiogroup" accessibilityLabel={option.title} style={styles.parts}>
          {option.options.map((part, index) => (
            <ChoiceRow
              key={index}
              title={text(part.title, part.title)}
              isChosen={part.title === booked?.title}
              onPress={() => choosePart(index)}
              price={
                part.addon_price === undefined
                  ? undefined
                  : `+ ${formatCurrency(part.addon_price, currency)}`
              }
              priceLook={{color: colors.TextUnselected}}
            />
          ))}
        </View>
      )}
      {booked && (
        <>
          <Cancellation
            policies={booked.cancellationPolicies}
            currency={currency}
            isOpenAtFirst={!onDetailPressed}
          />
          <View style={styles.facts}>
            {booked.tags.map(({text: label, text_color, bg_color}) => (
              <Tag key={label} label={label} color={text_color} backgroundColor={bg_color} />
            ))}
          </View>
          <PriceDetails
            soldOut={false}
            rate={{total_price: booked.price, retail_price: booked.retail_price, currency}}
            note={note}
          />
          <ButtonV2
            size="medium"
            accessibilityLabel={`${text('hotel_room_select', 'Select')}: ${name}`}
            onPress={onSelect}>
            {text('hotel_room_select', 'Select')}
          </ButtonV2>
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  facts: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(8)},
  parts: {paddingStart: wp(16)},
});
