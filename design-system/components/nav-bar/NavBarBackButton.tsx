import {Back} from '../../icons/Back';
import {ButtonIconSecondary} from '../button/ButtonIconSecondary';

type NavBarBackButtonProps = {
  onBack?: () => void;
  accessibilityLabel?: string;
  arabic?: boolean;
};

export function NavBarBackButton({
  onBack,
  arabic = false,
  accessibilityLabel = arabic ? 'رجوع' : 'Back',
}: NavBarBackButtonProps) {
  return (
    <ButtonIconSecondary
      icon={<Back arabic={arabic} />}
      accessibilityLabel={accessibilityLabel}
      size="md"
      onPress={onBack}
    />
  );
}
