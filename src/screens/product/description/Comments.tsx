import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import {MultilineInput} from '@/components/form/MultilineInput';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {wp} from '@/utils/sizing';

const MOST_WORDS = 100;

const countWords = (written: string) => written.split(/\s+/).filter(Boolean).length;

/** The special request for the page's line. */
export function Comments() {
  const {state, setComments} = useProductDetailsContext();
  return <CommentsRow comments={state.comments} onChange={setComments} />;
}

type Props = {comments: string; onChange?: (comments: string) => void};

export function CommentsRow({comments, onChange}: Props) {
  const text = useText();
  const {theme, isPrime} = useVerticalTheme();
  const {openModal, closeModal} = useCustomModal();
  const title = text('special_request', 'Special Request');
  const variant = isPrime ? 'prime' : 'secondary';

  const edit = () =>
    openModal({
      variant: isPrime ? 'prime' : 'default',
      primaryButton: {label: text('close', 'Close'), size: 'medium', onPress: closeModal},
      children: (
        <>
          <MultilineInput
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- the sheet holds nothing but this field
            autoFocus
            aria-label={title}
            placeholder={title}
            defaultValue={comments}
            returnKeyType="next"
            background={theme.card}
            color={theme.text.primary}
            onChangeText={written =>
              countWords(written) <= MOST_WORDS && onChange?.(written.trim())
            }
          />
          {countWords(comments) >= MOST_WORDS && (
            <CustomText type="P3" color={colors.red.tag}>
              {text('Texts_exceed_100_words', 'Texts exceed 100 words')}
            </CustomText>
          )}
        </>
      ),
    });

  const action = comments ? text('edit', 'Edit') : text('ADD', 'Add');
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={edit} style={styles.row}>
      <CircleButtonV2 variant={variant} iconName="ri-edit-line" />
      <View style={styles.texts}>
        <CustomText type="P1_BOLD" line={1} color={theme.text.primary}>
          {title}
        </CustomText>
        {comments ? (
          <CustomText type="P3" line={2} color={theme.text.secondary}>
            {comments}
          </CustomText>
        ) : null}
      </View>
      <ButtonV2
        size="xs"
        variant={variant}
        accessibilityLabel={`${action}: ${title}`}
        onPress={edit}>
        {action}
      </ButtonV2>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  texts: {flex: 1},
});
