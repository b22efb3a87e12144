import {View} from 'react-native';

import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';

const SuggestionSearchIcon = () => (
  <View style={{marginHorizontal: 8}}>
    <Icon name="search-line" size={20} color={colors.TextUnselected} />
  </View>
);

export const SearchPageImages = {SuggestionSearchIcon};
