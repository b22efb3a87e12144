import {useRef, useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {AnimatedSuffixText} from '@/components/AnimatedSuffixText';
import {CustomText} from '@/components/CustomText';
import {CustomTextInput, type TextField} from '@/components/CustomTextInput';
import {Icon} from '@/components/Icon';
import {BG_DEFAULT_V2, colors, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import type {SearchProps} from './props';
import type {HeaderLook} from './useHeaderLook';

const HINT = colors.secondary.text;
/** Whoever opens a page with a search field came to type. */
const FIELD = {autoFocus: true, autoCorrect: false, returnKeyType: 'search'} as const;

/** Opens the search, or is the search field itself. */
export function SearchBar({look, ...props}: SearchProps & {look: HeaderLook}) {
  const {onSearchPressed, onSearchTextChange, searchTail, homeLocationUi = false} = props;
  const {showClearButton = false, onClearClicked, onInputTextRef, defaultValue = ''} = props;
  const text = useText();
  const field = useRef<TextField>(null);
  const [isFilled, setFilled] = useState(defaultValue !== '');

  const change = (typed: string) => {
    setFilled(typed !== '');
    onSearchTextChange?.(typed);
  };
  const frame = {
    testID: 'search_bar_textfield',
    style: [
      styles.bar,
      homeLocationUi && (look.isHero ? {backgroundColor: look.pillColor} : styles.homeBar),
    ],
  };
  const content = (
    <>
      <Icon name="search-line" size={wp(18)} color={homeLocationUi ? look.iconColor : HINT} />
      <View style={styles.center}>
        {onSearchTextChange ? (
          <CustomTextInput
            ref={ref => {
              field.current = ref;
              onInputTextRef?.(ref);
            }}
            type="P3_SB"
            color={colors.secondary.light}
            {...FIELD}
            defaultValue={defaultValue}
            placeholder={props.searchPlaceHolder}
            placeholderTextColor="#BBC2CE"
            onChangeText={change}
            style={styles.field}
          />
        ) : (
          <Hint {...props} color={homeLocationUi && look.isHero ? look.iconColor : HINT} />
        )}
      </View>
      {!onSearchPressed && searchTail}
      {((onSearchTextChange && isFilled) || showClearButton) && (
        <TouchableOpacity
          testID="empty_search_button"
          accessibilityLabel={text('clear', 'Clear')}
          accessibilityRole="button"
          onPress={() => {
            field.current?.clear();
            change('');
            onClearClicked?.();
          }}
          style={styles.clear}>
          <Icon name="close" size={20} color="#A9A3B8" />
        </TouchableOpacity>
      )}
    </>
  );
  // A button may not lie in a button, so the tail stands beside this one.
  return onSearchPressed ? (
    <View style={frame.style}>
      <TouchableOpacity
        {...frame}
        accessibilityRole="button"
        activeOpacity={0.8}
        style={styles.opener}
        onPress={() => {
          haptic('impactLight');
          onSearchPressed();
        }}>
        {content}
      </TouchableOpacity>
      {searchTail}
    </View>
  ) : (
    <View {...frame}>{content}</View>
  );
}

function Hint({
  searchWord,
  searchPlaceHolder,
  animatedSearchBar,
  color,
}: SearchProps & {color: string}) {
  if (animatedSearchBar && !searchWord) {
    return <AnimatedSuffixText {...animatedSearchBar} />;
  }
  return (
    <CustomText type="P2_SB" line={1} color={color} style={styles.hint}>
      {searchWord || searchPlaceHolder}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  bar: {
    flex: 1,
    minWidth: wp(110),
    flexDirection: 'row',
    alignItems: 'center',
    height: wp(40),
    paddingHorizontal: wp(14),
    borderRadius: 40,
    backgroundColor: BG_DEFAULT_V2,
    overflow: 'hidden',
  },
  opener: {flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch'},
  homeBar: {backgroundColor: WHITE, borderWidth: 1, borderColor: colors.border},
  center: {flex: 1, justifyContent: 'center', marginHorizontal: wp(8)},
  hint: {textTransform: 'capitalize'},
  field: {height: '100%'},
  clear: {marginEnd: -wp(4), padding: 10, borderRadius: 100},
});
