import {hasLetterOrDigit} from '@/utils/keywords';

type LookUp = (key: string, english: string) => string;

/** Why a word cannot become a keyword, or null if it can. */
export function isInValidKeyword(keyword: string, text: LookUp = (_, english) => english) {
  const word = keyword.trim();
  if (word.length <= 1) {
    return text('keyword_must_be_at_least_2_characters', 'Keyword must be at least 2 characters');
  }
  return hasLetterOrDigit(word)
    ? null
    : text('keyword_must_contain_only_letters', 'Keyword must contain only letters');
}
