import {Sideways} from '@brevant/design-system';
import {StyleSheet, View, type ViewProps} from 'react-native';

import type {Id} from '@/records/shape';
import type {Suggestion} from '@/screens/assistant/dock/useComposer';
import {wp} from '@/utils/sizing';

import {SuggestionChip} from './SuggestionChip';

type Props = {
  suggestionCards?: Suggestion[];
  /** The one that waits in the composer. */
  selectedSuggestionId?: Id | null;
  onSuggestionPress: (card: Suggestion) => void;
  containerStyle?: ViewProps['style'];
};

/** Two rows of questions that scroll sideways together. While the keyboard is open, a tap only closes it. */
export function MovaroAISuggestions({
  suggestionCards = [],
  selectedSuggestionId = null,
  onSuggestionPress,
  containerStyle,
}: Props) {
  const chips = suggestionCards.map((card, index) => (
    <SuggestionChip
      key={card.key}
      card={card}
      originalIndex={index}
      isSelected={selectedSuggestionId === card.key}
      onPress={onSuggestionPress}
    />
  ));
  return (
    <View style={containerStyle}>
      <Sideways contentContainerStyle={styles.content}>
        <View style={styles.row}>{chips.filter((_, index) => index % 2 === 1)}</View>
        <View style={styles.row}>{chips.filter((_, index) => index % 2 === 0)}</View>
      </Sideways>
    </View>
  );
}

const GAP = wp(8);

const styles = StyleSheet.create({
  content: {flexDirection: 'column', gap: GAP, paddingHorizontal: wp(16), paddingVertical: wp(4)},
  row: {flexDirection: 'row', gap: GAP},
});
