import {useGo} from '@/hooks/useGo';
import type {Terms} from '@/records/common';

export function useOpenTerms() {
  const go = useGo();
  return (terms: Terms | null | undefined) =>
    go('Settings', 'TermsAndConditions', {source: terms?.content, title: terms?.title});
}
