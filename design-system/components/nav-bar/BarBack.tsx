import {NavBarBackButton} from './NavBarBackButton';

export type BarBackProps = {
  onBack?: () => void;
  backAccessibilityLabel?: string;
  arabic?: boolean;
};

/** The back button of a bar, for bars that lead back. */
export function BarBack({onBack, backAccessibilityLabel, arabic}: BarBackProps) {
  return (
    onBack && (
      <NavBarBackButton
        onBack={onBack}
        accessibilityLabel={backAccessibilityLabel}
        arabic={arabic}
      />
    )
  );
}
