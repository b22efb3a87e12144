import {EmptyScreen} from '@/components/EmptyScreen';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';

export function EmptyCart() {
  const text = useText();
  const go = useGo();
  const image = useAppSelector(state => state.splash.splashData.empty_placeholders?.basket?.image);
  return (
    <EmptyScreen
      placeholderObject={{
        image,
        title: text('cart_empty_title', 'Your basket is empty'),
        message: text('cart_empty_message', 'What you add will wait for you here.'),
        show_primary_btn: true,
        primary_btn_text: text('cart_start_shopping', 'Start shopping'),
      }}
      onPrimaryClicked={() => go('Bottom', 'Home')}
    />
  );
}
