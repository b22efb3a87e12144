import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {useText} from '@/hooks/useText';

type CommentProps = {comment: string; onChange: (comment: string) => void};
type Props = CommentProps & {
  /** The customer may leave a comment. */
  takesComment?: boolean;
  /** The vendor's own. */
  note?: string;
  /** Written earlier for one vendor each. They go along. */
  earlier?: {vendor: string; comment: string}[];
};

/** The customer's comment on the order, and the vendor's own note. */
export function OrderNotes(props: Props) {
  const {takesComment = true, note, earlier = [], comment, onChange} = props;
  const text = useText();
  const [isOpen, setOpen] = useState(false);
  if (!takesComment && !note && earlier.length === 0) {
    return null;
  }
  const title = text('Add_Comments_title');
  return (
    <Card>
      {takesComment && (
        <OptionRow
          icon="chat"
          title={title}
          subtitle={comment || text('checkout_comment_hint', 'Anything we should know?')}
          onPress={() => setOpen(true)}
        />
      )}
      {earlier.map(({vendor, comment: kept}, index) => (
        <OptionRow key={`${vendor}-${index}`} icon="store" title={vendor} subtitle={kept} />
      ))}
      {note ? <OptionRow icon="information" title={note} /> : null}
      <Sheet isOpen={isOpen} onClose={() => setOpen(false)} title={title} cornerRadius={40}>
        <SheetBody>
          <CommentForm comment={comment} onChange={onChange} onDone={() => setOpen(false)} />
        </SheetBody>
      </Sheet>
    </Card>
  );
}

function CommentForm({comment, onChange, onDone}: CommentProps & {onDone: () => void}) {
  const text = useText();
  return (
    <Form onSubmit={onDone}>
      <Input
        label={text('add_your_comment', 'Add your comment')}
        value={comment}
        onChangeText={onChange}
      />
      <ButtonV2 size="medium" onPress={onDone}>
        {text('Submit_comments', 'Submit')}
      </ButtonV2>
    </Form>
  );
}
