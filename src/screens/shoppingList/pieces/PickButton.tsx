import {ButtonIconSecondary, Checkmark, Plus, semanticSize} from '@brevant/design-system';

import {useDesignSystem} from '@/components/theme/useDesignSystem';

const FILLS = {
  open: 'surface/elevated-m',
  picked: 'surface/brand-base',
  listed: 'surface/success',
} as const;

/** A component of its own, so that the button does not give it its colour. */
function Tick() {
  const {colors} = useDesignSystem();
  return <Checkmark size={semanticSize.icon.s} color={colors['icon/base-inverse']} />;
}

type Props = {
  /** "listed": the product is on the saved list already. */
  state: keyof typeof FILLS;
  label: string;
  onPress: () => void;
};

/** The plus or tick on a product's picture. */
export function PickButton({state, label, onPress}: Props) {
  const {colors} = useDesignSystem();
  return (
    <ButtonIconSecondary
      size="sm"
      icon={state === 'open' ? <Plus /> : <Tick />}
      accessibilityLabel={label}
      disabled={state === 'listed'}
      onPress={onPress}
      style={{backgroundColor: colors[FILLS[state]]}}
    />
  );
}
