import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

type Props = {isFavourite: boolean; onShare: () => void; onHeart: () => void};

/** The two buttons over a product's picture, on its page and in its pop-up. */
export function ShareAndHeart({isFavourite, onShare, onHeart}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  return (
    <>
      <CircleButtonV2
        variant="transparent"
        iconName="ri-upload-line"
        iconColor={theme.text.primary}
        accessibilityLabel={text('product_share', 'Share')}
        onPress={onShare}
      />
      <CircleButtonV2
        variant="transparent"
        iconName={isFavourite ? 'ri-heart-3-fill' : 'ri-heart-3-line'}
        iconColor={isFavourite ? colors.red.tag : theme.text.primary}
        accessibilityLabel={
          isFavourite
            ? text('product_unfavourite', 'Remove from favourites')
            : text('product_favourite', 'Add to favourites')
        }
        onPress={onHeart}
      />
    </>
  );
}
