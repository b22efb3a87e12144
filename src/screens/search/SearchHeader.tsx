import type {ReactNode, Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import type {TextField} from '@/components/CustomTextInput';
import {SearchInput} from '@/components/form/SearchInput';
import {BACK_ARROW} from '@/components/headers/BackArrowButton';
import {PageHeading} from '@/components/headers/PageHeading';
import {PageTitle} from '@/components/headers/PageTitle';
import {colors} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

type Props = {
  /** With a title, the field has a row of its own below it. */
  title?: string;
  placeholder: string;
  value: string;
  field: Ref<TextField>;
  opensKeyboard: boolean;
  onChange: (typed: string) => void;
  onSubmit: () => void;
  onClear: () => void;
  /** Stands beside the field while that is empty. */
  tail?: ReactNode;
};

export function SearchHeader({title, field, opensKeyboard, tail, ...input}: Props) {
  const text = useText();
  const goBack = useGoBack();
  const paddingTop = Math.max(useSafeAreaInsets().top, hp(16));
  const box = (
    <View style={[styles.row, !title && styles.fill]}>
      <View style={styles.fill}>
        <SearchInput
          ref={field}
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the page is opened to type
          autoFocus={opensKeyboard}
          autoCorrect={false}
          autoCapitalize="none"
          color={colors.TextSelected}
          placeholder={input.placeholder}
          value={input.value}
          onChangeText={input.onChange}
          onSubmitEditing={input.onSubmit}
        />
      </View>
      {input.value === '' && tail}
      {input.value !== '' && (
        <CircleButtonV2
          variant="secondary"
          iconName="close-line"
          accessibilityLabel={text('menu_search_clear', 'Clear the search')}
          onPress={input.onClear}
        />
      )}
    </View>
  );
  return (
    <View style={[styles.bar, {paddingTop}]}>
      <View style={styles.row}>
        <CircleButtonV2
          variant="secondary"
          iconName={BACK_ARROW}
          accessibilityLabel={text('go_back')}
          onPress={goBack}
        />
        {title ? (
          <PageHeading type="H4" line={1} style={styles.title}>
            {title}
          </PageHeading>
        ) : (
          <>
            <PageTitle title={text('vendor_search', 'Search')} />
            {box}
          </>
        )}
      </View>
      {title ? box : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {gap: hp(8), paddingHorizontal: wp(12), paddingBottom: hp(8), backgroundColor: colors.white},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  fill: {flex: 1},
  title: {flexShrink: 1},
});
