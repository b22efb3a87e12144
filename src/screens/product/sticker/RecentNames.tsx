import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';

type Props = {
  names: string[];
  removeLabel: string;
  onSelect: (name: string) => void;
  onRemove: (name: string) => void;
};

/** The names of earlier stickers, as chips. */
export function RecentNames({names, removeLabel, onSelect, onRemove}: Props) {
  if (names.length === 0) {
    return null;
  }
  return (
    <ChipRow isInCard>
      {names.map(name => (
        <FilterChip
          key={name}
          isQuiet
          label={name}
          onPress={() => onSelect(name)}
          onClear={() => onRemove(name)}
          clearLabel={`${removeLabel} ${name}`}
        />
      ))}
    </ChipRow>
  );
}
