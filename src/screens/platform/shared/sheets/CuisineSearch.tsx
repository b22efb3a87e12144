import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomTextInput} from '@/components/CustomTextInput';
import {Icon} from '@/components/Icon';
import {BG_DEFAULT, colors, PRIMARY, TERTIARY, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

export function CuisineSearch({onSearch}: {onSearch: (query: string) => void}) {
  const text = useText();
  const [query, setQuery] = useState('');
  const [isFocused, setFocused] = useState(false);
  const placeholder = text('cuisines_search', 'Search Something Specific');

  function change(next: string) {
    setQuery(next);
    onSearch(next);
  }

  return (
    <View style={styles.room}>
      <View style={[styles.field, isFocused && styles.focused]}>
        {!isFocused && !query && <Icon name="search" size={20} color={colors.TextUnselected} />}
        <CustomTextInput
          type="P2"
          value={query}
          onChangeText={change}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          placeholder={placeholder}
          accessibilityLabel={placeholder}
          returnKeyType="search"
          style={styles.input}
        />
        {query ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={text('clear', 'Clear')}
            hitSlop={12}
            onPress={() => {
              haptic('impactLight');
              change('');
            }}
            style={styles.clear}>
            <Icon name="close" size={14} color={WHITE} />
          </Pressable>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: {justifyContent: 'center', height: 64, paddingHorizontal: wp(16)},
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: 40,
    paddingHorizontal: wp(14),
    borderRadius: 24,
    backgroundColor: BG_DEFAULT,
  },
  focused: {height: 48, borderWidth: 1, borderColor: PRIMARY},
  input: {flex: 1, height: '100%'},
  clear: {padding: 3, borderRadius: 10, backgroundColor: TERTIARY},
});
