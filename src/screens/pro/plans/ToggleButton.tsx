import {Segment, Segments} from '@/components/Segments';

type Props = {
  selected: number | null;
  routes: {key: number; title: string}[];
  onChange: (key: number) => void;
};

export function ToggleButton({selected, routes, onChange}: Props) {
  if (routes.length === 0) {
    return null;
  }
  return (
    <Segments accessibilityRole="tablist">
      {routes.map(({key, title}) => (
        <Segment
          key={key}
          label={title}
          isSelected={key === selected}
          onPress={() => onChange(key)}
        />
      ))}
    </Segments>
  );
}
