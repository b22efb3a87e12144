import {useEffect, useState} from 'react';

import {readHuaweiPosition} from '@/device/huawei/position';
import {askPermission, readPosition} from '@/device/position';
import type {Point} from '@/records/common';
import {useAppSelector} from '@/store/hooks';
import {createAnswers} from '@/utils/latest';

type Options = {
  onFound: (point: Point) => void;
  /** Refused by the customer, or not found in time. */
  onMissing: (isRefused: boolean) => void;
};

/** Finds the phone on demand. A customer who moves the map meanwhile is not pulled away from it. */
export function usePhonePosition({onFound, onMissing}: Options) {
  const isHuawei = useAppSelector(state => state.app.isHuawei);
  const [answers] = useState(createAnswers);
  const [isLocating, setLocating] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const [phone, setPhone] = useState<Point | null>(null);
  useEffect(() => answers.cancel, [answers]);

  const read = () => (isHuawei ? readHuaweiPosition() : readPosition('pin'));

  const locate = async ({leadsToSettings = false} = {}) => {
    const isWanted = answers.begin();
    setLocating(true);
    const isAllowed = await askPermission({leadsToSettings});
    setRefused(!isAllowed);
    const found = isAllowed ? await read().catch(() => null) : null;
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
