import {useText} from '@/hooks/useText';
import {CustomizeSticker} from '@/screens/product/shared/CustomizeSticker';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {useAppSelector} from '@/store/hooks';
import {selectConfigFromSplash} from '@/store/splash/stampsConfig';

/** The product page's sticker banner: an invitation, or what the sticker says. */
export function StickerEntry() {
  const text = useText();
  const cup = useAppSelector(state => selectConfigFromSplash(state).custom_sticker_cup);
  const {display_name, message} = useProductDetailsContext().state.custom_sticker;
  return (
    <CustomizeSticker
      img={cup}
      title={text('sticker_title', 'Personalise your cup')}
      subtitle={
        display_name || message
          ? display_name
          : text('sticker_invitation', 'Add a name and a greeting')
      }
      placeholder={message}
    />
  );
}
