import type {ComponentProps} from 'react';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';

type Pressed = {onPress: () => void};

/** A round button of the bar, in the vertical's look. */
export function NavButton(props: ComponentProps<typeof CircleButtonV2>) {
  const {theme, isPrime} = useVerticalTheme();
  return (
    <CircleButtonV2
      variant={isPrime ? 'prime' : 'secondary'}
      blur={isPrime}
      // Blur alone leaves a white icon unreadable on a pale banner.
      style={isPrime && {backgroundColor: 'rgba(0, 0, 0, 0.45)'}}
      iconColor={theme.text.primary}
      {...props}
    />
  );
}

export function BackButton({onPress}: Pressed) {
  const text = useText();
  return (
    <NavButton
      iconName={isRTL() ? 'arrow-right-line' : 'arrow-left-line'}
      accessibilityLabel={text('back', 'Back')}
      onPress={onPress}
    />
  );
}

export function HeartButton({isFavourite, onPress}: Pressed & {isFavourite: boolean}) {
  const text = useText();
  return isFavourite ? (
    <NavButton
      iconName="heart-fill"
      iconColor={colors.favourite}
      accessibilityLabel={text('vendor_remove_favourite', 'Remove from favourites')}
      onPress={onPress}
    />
  ) : (
    <NavButton
      iconName="heart-line"
      accessibilityLabel={text('vendor_add_favourite', 'Add to favourites')}
      onPress={onPress}
    />
  );
}
