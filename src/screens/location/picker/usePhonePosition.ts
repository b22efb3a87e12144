import {useEffect, useState} from 'react';

import {askPermission, readPosition} from '@/device/position';
import type {Point} from '@/records/common';
import {createAnswers} from '@/utils/latest';

type Options = {
  onFound: (point: Point) => void;
  /** Refused by the customer, or not found in time. */
  onMissing: (isRefused: boolean) => void;
};

/** Finds the phone on demand. A customer who moves the map meanwhile is not pulled away from it. */
export function usePhonePosition({onFound, onMissing}: Options) {
  const [answers] = useState(createAnswers);
  const [isLocating, setLocating] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const [phone, setPhone] = useState<Point | null>(null);
  useEffect(() => answers.cancel, [answers]);

  const locate = async () => {
    const isWanted = answers.begin();
    setLocating(true);
    const isAllowed = await askPermission();
    setRefused(!isAllowed);
    const found = isAllowed ? await readPosition('pin').catch(() => null) : null;
    if (found) {
      setPhone(found);
    }
    if (isWanted()) {
      setLocating(false);
      if (found) {
        onFound(found);
      } else {
        onMissing(!isAllowed);
      }
    }
  };
  const stop = () => {
    answers.cancel();
    setLocating(false);
  };
  return {locate, stop, isLocating, isRefused, phone};
}
