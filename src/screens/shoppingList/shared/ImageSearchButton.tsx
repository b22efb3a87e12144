import {Pressable} from 'react-native';

import {Icon} from '@/components/Icon';
import Loader from '@/components/Loader';
import {colors} from '@/constants/palette';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';

import {useImageUpload} from './useImageUpload';
import {useImgToSearchOPsettings} from './useImgToSearchOPsettings';

type Props = {onKeyword: (keyword: string) => void; size?: number; color?: string};

const SHORTEST = 2;
const LONGEST = 75;

/** The camera of a search bar, as its `searchTail`; nothing where the search by photo is off. */
export function ImageSearchButton({onKeyword, size = 22, color = colors.TextSelected}: Props) {
  const text = useText();
  const isPresent = usePresence();
  const isOffered = useImgToSearchOPsettings();
  const {imageToSearchKeyword, isProcessing} = useImageUpload();

  async function search() {
    const keyword = (await imageToSearchKeyword())?.text.toLowerCase().trim() ?? '';
    if (isPresent() && keyword.length >= SHORTEST && keyword.length <= LONGEST) {
      onKeyword(keyword);
    }
  }

  return (
    <>
      {isOffered && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('lists_search_by_photo', 'Find it by photo')}
          hitSlop={12}
          onPress={() => void search()}>
          <Icon name="camera-line" size={size} color={color} />
        </Pressable>
      )}
      {isProcessing && <Loader />}
    </>
  );
}
