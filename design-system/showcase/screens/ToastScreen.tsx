/*
 * Shows a Toast over a photo, with controls for its type and for its caption, icon and button. The
 * texts are picked in two steps, first by type and then by language, and spread into the Toast as
 * `title` and `caption`.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Toast} from '../../components/toast/Toast';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSpacing} from '../../tokens/spacing';
import {ChecksRow} from '../controls/ChecksRow';
import {SegmentedRow} from '../controls/SegmentedRow';
import {PhotoCard} from '../PhotoCard';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const TYPES = [
  {label: 'Neutral', value: 'neutral'},
  {label: 'Negative', value: 'negative'},
  {label: 'Positive', value: 'positive'},
] as const;
const CONTENT = [
  {label: 'Caption', value: 'caption'},
  {label: 'Icon', value: 'icon'},
  {label: 'Button', value: 'button'},
] as const;

/**
 * Texts for the neutral and positive types. The shape has to match FAILURE, since one expression
 * picks either object, indexes it by language and spreads the result.
 */
const SAMPLE = {
  en: {title: 'Title', caption: 'Caption'},
  ar: {title: 'عنوان', caption: 'التسمية التوضيحية'},
};
/**
 * Used for the negative type: with `arabic` false the title is 'Something went wrong'.
 */
const FAILURE = {
  en: {title: 'Something went wrong', caption: 'Please try again'},
  ar: {title: 'حدث خطأ ما', caption: 'يرجى المحاولة مرة أخرى'},
};

export function ToastScreen({c, arabic}: ScreenProps) {
  const [type, setType] = useState<(typeof TYPES)[number]['value']>('neutral');
  // The keys match the values in CONTENT. The caption text is passed even when `caption` is
  // unticked; `showCaption` is what carries the choice. Unticking `button` also withdraws its
  // press handler, while the label is still passed.
  const [content, setContent] = useState({caption: true, icon: true, button: false});

  return (
    <Playground
      c={c}
      stage={
        <PhotoCard style={styles.photo}>
          <Toast
            type={type}
            {...(type === 'negative' ? FAILURE : SAMPLE)[arabic ? 'ar' : 'en']}
            showCaption={content.caption}
            showIcon={content.icon}
            showButton={content.button}
            buttonLabel={arabic ? 'زر' : 'Button'}
            onButtonPress={content.button ? () => {} : undefined}
            arabic={arabic}
            style={styles.toast}
          />
        </PhotoCard>
      }>
      <SegmentedRow label="Type" options={TYPES} value={type} onChange={setType} c={c} />
      <ChecksRow
        label="Content"
        options={CONTENT}
        value={content}
        onChange={setContent}
        c={c}
        last
      />
    </Playground>
  );
}
ToastScreen.title = 'Toast';

/**
 * The padding keeps the toast off the edges of the photo, and `stretch` makes it fill the width
 * that is left.
 */
const styles = StyleSheet.create({
  photo: {
    borderRadius: semanticCornerRadius.component.m,
    paddingVertical: semanticSpacing.layout.l,
    paddingHorizontal: semanticSpacing.layout.s,
  },
  toast: {alignSelf: 'stretch'},
});
