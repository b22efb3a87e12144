import {type ReactNode, useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import type {ListRef} from '@/components/List';
import {Sheet} from '@/components/Sheet';
import {SheetList} from '@/components/sheet/SheetList';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {closeKeyboard} from '@/device/keys';
import {useText} from '@/hooks/useText';
import {searchable} from '@/utils/searchable';
import {hp, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {SearchInput} from './SearchInput';

export type Option = {
  key: string | number;
  label: string;
  /** At the end of the row. */
  detail?: string;
  /** What a search finds it by; else its label. */
  terms?: string;
};

type PickerSheetProps<Item extends Option> = {
  isOpen: boolean;
  title: string;
  options: readonly Item[];
  chosenKey?: Option['key'] | null;
  /** The hint of the search field; a short list goes without. */
  searchHint?: string;
  /** In place of "Nothing found". */
  nothingFound?: string;
  /** Of a sheet with a search field. */
  height?: number;
  renderLead?: (option: Item) => ReactNode;
  onClearSearch?: () => void;
  onPick: (option: Item) => void;
  onClose: () => void;
};

const TALL = SCREEN_HEIGHT * 0.88;

/** One choice out of a list. */
export function PickerSheet<Item extends Option>({
  isOpen,
  title,
  options,
  chosenKey,
  searchHint,
  nothingFound,
  height = TALL,
  renderLead,
  onClearSearch,
  onPick,
  onClose,
}: PickerSheetProps<Item>) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const [wanted, setWanted] = useState('');
  const list = useRef<ListRef>(null);
  const needle = searchable(wanted);
  const found = options.filter(({label, terms = label}) => searchable(terms).includes(needle));

  function search(words: string) {
    setWanted(words);
    list.current?.scrollToOffset({offset: 0, animated: false});
  }

  const renderRow = (option: Item) => (
    <Pressable
      key={option.key}
      accessibilityRole="radio"
      aria-checked={option.key === chosenKey}
      onPress={() => {
        haptic('impactLight');
        onPick(option);
      }}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      {renderLead?.(option)}
      <CustomText type="P1_MEDIUM" line={2} color={colors.TextSelected} style={styles.label}>
        {option.label}
      </CustomText>
      {option.detail ? (
        <CustomText type="P1" color={colors.TextUnselected}>
          {option.detail}
        </CustomText>
      ) : null}
      {option.key === chosenKey && <Icon name="check-line" size={wp(20)} color={colors.primary} />}
    </Pressable>
  );

  return (
    <Sheet
      isOpen={isOpen}
      title={title}
      header={
        searchHint ? (
          <View style={styles.header}>
            <SearchInput
              canClear
              placeholder={searchHint}
              value={wanted}
              onChangeText={search}
              onClear={onClearSearch}
            />
          </View>
        ) : null
      }
      scrolls={!searchHint}
      height={searchHint ? height : undefined}
      onClose={onClose}
      onClosed={() => setWanted('')}>
      {searchHint ? (
        <SheetList
          ref={list}
          data={found}
          keyExtractor={({key}) => String(key)}
          renderItem={({item}) => renderRow(item)}
          estimatedItemSize={hp(56)}
          onScrollBeginDrag={closeKeyboard}
          ListEmptyComponent={
            <CustomText color={colors.TextUnselected} textAlign="center" style={styles.nothing}>
              {nothingFound ?? text('nothing_found', 'Nothing found')}
            </CustomText>
          }
          contentContainerStyle={{paddingTop: hp(8), paddingBottom: insets.bottom + hp(16)}}
        />
      ) : (
        <View style={{paddingBottom: insets.bottom + hp(16)}}>{found.map(renderRow)}</View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  header: {paddingHorizontal: wp(16), paddingBottom: hp(8)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: hp(56),
    paddingVertical: hp(10),
    paddingHorizontal: wp(20),
  },
  pressed: {backgroundColor: colors.background},
  label: {flex: 1},
  nothing: {marginTop: hp(40)},
});
