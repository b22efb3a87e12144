import {useEffect, useState} from 'react';

import {readRecord, storage} from '@/device/storage';
import {useIsSeen} from '@/hooks/useIsSeen';
import {list, number} from '@/records/shape';
import {selectOwnLevel, useTier} from '@/screens/pearls/useTier';
import {useAppSelector} from '@/store/hooks';
import {selectUserGreeting} from '@/store/pearls/pearlsSelectors';

/** The levels that have been greeted on this phone, whoever was signed in. */
const RECORD = 'PEARL_GREETING';
const SHOWN_MS = 3600;

const getShownTierLevels = async () => list(number).read(await readRecord(RECORD)) ?? [];

// A write that fails only brings the greeting once more.
const persistTierGreetingShown = (level: number, shown: number[]) =>
  storage.setItem(RECORD, JSON.stringify([...shown, level])).catch(() => {});

/** The welcome to the member's tier while it shows, which is once for each level; else an empty text. */
export function useGreeting(): string {
  const greeting = useAppSelector(selectUserGreeting) ?? '';
  const level = useAppSelector(selectOwnLevel);
  const isSeen = useIsSeen();
  const isDue = useTier().isCurrentTierInView && isSeen && greeting !== '';
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    let isWanted = isDue;
    let timer: ReturnType<typeof setTimeout> | undefined;
    void getShownTierLevels().then(shown => {
      if (isWanted && !shown.includes(level)) {
        setIsVisible(true);
        timer = setTimeout(() => setIsVisible(false), SHOWN_MS);
        void persistTierGreetingShown(level, shown);
      }
    });
    return () => {
      isWanted = false;
      clearTimeout(timer);
      setIsVisible(false);
    };
  }, [isDue, level]);

  return isVisible && isDue ? greeting : '';
}
