import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CheckoutCard} from '@/components/CheckoutCard';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {useText} from '@/hooks/useText';
import {useDraft} from '@/screens/checkout/shared/sections/parts/useDraft';
import {setCartComments} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectOrderPlacing,
  selectVerified,
  updateShowComments,
} from '@/store/orderPlacing/orderPlacingSlice';

type Props = {
  /** For an order that keeps its comment outside the cart. */
  comment?: string;
  onChange?: (comment: string) => void;
};

/** The customer's comment on the order, and the vendor's own note. */
export function OrderNotes(props: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const reply = useAppSelector(selectVerified);
  const isOpen = useAppSelector(state => selectOrderPlacing(state).show_comments_popup_view);
  const cartComments = useAppSelector(state => state.cart.cartComments);
  const {comment = cartComments, onChange = typed => dispatch(setCartComments(typed))} = props;
  if (!reply?.is_comment_enabled && !reply?.note_description) {
    return null;
  }
  const show = (show_comments_popup_view: boolean) =>
    dispatch(updateShowComments({show_comments_popup_view}));
  const title = text('Add_Comments_title');
  return (
    <CheckoutCard>
      {reply.is_comment_enabled && (
        <OptionRow
          icon="chat"
          title={title}
          subtitle={comment || text('checkout_comment_hint', 'Anything we should know?')}
          onPress={() => show(true)}
        />
      )}
      {reply.note_description ? (
        <OptionRow icon="information" title={reply.note_description} />
      ) : null}
      <Sheet isOpen={isOpen} onClose={() => show(false)} label={title} cornerRadius={40}>
        <SheetBody title={title}>
          <CommentForm comment={comment} onChange={onChange} onDone={() => show(false)} />
        </SheetBody>
      </Sheet>
    </CheckoutCard>
  );
}

function CommentForm({comment, onChange, onDone}: Required<Props> & {onDone: () => void}) {
  const text = useText();
  const field = useDraft(comment, onChange);
  return (
    <Form onSubmit={onDone}>
      <Input label={text('add_your_comment', 'Add your comment')} {...field} />
      <ButtonV2 size="medium" onPress={onDone}>
        {text('Submit_comments', 'Submit')}
      </ButtonV2>
    </Form>
  );
}
