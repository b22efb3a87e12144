import {useState} from 'react';

import {ChipPill} from '@/components/chips/ChipPill';
import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';
import {ChoiceRow} from '@/components/ChoiceRow';
import {OptionRow, SwitchRow} from '@/components/OptionRow';
import {Segment, Segments} from '@/components/Segments';
import {Tag, type TagTone} from '@/components/Tag';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';

const NAMES = ['Cheapest', 'Fastest', 'Free cancellation', 'Direct', 'With breakfast'];
const TONES: TagTone[] = ['neutral', 'brand', 'success', 'warning', 'danger', 'dark'];

/** What narrows a list, answers a question, or leads on. */
export function ChoicesSection() {
  return (
    <>
      <ChipsPiece />
      <SegmentsPiece />
      <RowsPiece />
      <Piece name="Tag">
        <ChipRow wraps>
          {TONES.map(tone => (
            <Tag key={tone} tone={tone} label={tone} />
          ))}
          <Tag tone="brand" icon="time" label="With an icon" />
        </ChipRow>
      </Piece>
    </>
  );
}

function ChipsPiece() {
  const [chosen, setChosen] = useState('Cheapest');
  const {values, controls} = useControls({
    wraps: false,
    isFloating: false,
    disabled: false,
    clears: false,
    prefixIcon: oneOf('', 'sort', 'percent'),
    suffixIcon: oneOf('', 'chevron-down'),
  });
  const {wraps, clears, ...look} = values;
  return (
    <Piece
      name="FilterChip, ChipPill, ChipRow"
      ground={look.isFloating ? 'grey' : 'white'}
      controls={controls}>
      <ChipRow isInCard wraps={wraps}>
        <FilterChip accessibilityLabel="All filters" prefixIcon="adjust" onPress={() => {}} />
        {NAMES.map(name => (
          <FilterChip
            key={name}
            label={name}
            isSelected={name === chosen}
            onClear={clears && name === chosen ? () => setChosen('') : undefined}
            onPress={() => setChosen(name)}
            {...look}
          />
        ))}
      </ChipRow>
      <ChipRow isInCard wraps={wraps}>
        {NAMES.map(name => (
          <ChipPill
            key={name}
            accessibilityRole="radio"
            label={name}
            selected={name === chosen}
            onPress={() => setChosen(name)}
          />
        ))}
      </ChipRow>
    </Piece>
  );
}

function SegmentsPiece() {
  const [chosen, setChosen] = useState('One way');
  const {values, controls} = useControls({isOnGround: false, hasIcons: false, subtitle: ''});
  return (
    <Piece name="Segments" ground={values.isOnGround ? 'grey' : 'white'} controls={controls}>
      <Segments isOnGround={values.isOnGround}>
        {['One way', 'Return'].map(label => (
          <Segment
            key={label}
            label={label}
            subtitle={values.subtitle}
            icon={values.hasIcons ? 'route' : undefined}
            isSelected={label === chosen}
            onPress={() => setChosen(label)}
          />
        ))}
      </Segments>
    </Piece>
  );
}

function RowsPiece() {
  const [isOn, setOn] = useState(true);
  const [room, setRoom] = useState('Double room');
  const {values, controls} = useControls({
    isMultiple: false,
    subtitle: 'A line that says more',
    value: '2 adults',
  });
  const {isMultiple, subtitle, value} = values;
  return (
    <Piece name="OptionRow, SwitchRow, ChoiceRow" controls={controls}>
      <OptionRow icon="user" title="Guests" subtitle={subtitle} value={value} onPress={() => {}} />
      <SwitchRow
        icon="notification"
        title="Tell me when the price falls"
        isOn={isOn}
        onToggle={() => setOn(!isOn)}
      />
      {['Double room', 'Suite'].map(title => (
        <ChoiceRow
          key={title}
          title={title}
          subtitle={subtitle}
          isMultiple={isMultiple}
          isChosen={title === room}
          onPress={() => setRoom(title)}
        />
      ))}
    </Piece>
  );
}
