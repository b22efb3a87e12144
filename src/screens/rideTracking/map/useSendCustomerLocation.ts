import {useEffect, useEffectEvent, useRef} from 'react';

import {askPermission, watchPosition} from '@/device/position';
import {useIsSeen} from '@/hooks/useIsSeen';
import type {Point} from '@/records/common';
import {mutationSendCustomerLocation} from '@/records/live';
import {replyText} from '@/services/api/replyText';
import {mutate} from '@/services/live/subscribe';

type Options = {
  /** Nothing is sent without it. */
  customerId?: number | string | null;
  enabled?: boolean;
  /** The least time between two uploads. */
  minTimeMs?: number;
  /** Metres that the phone moves before it reports again. */
  distanceFilter?: number;
};

/** Tells the driver where the customer is, while the page is in view. */
export function useSendCustomerLocation({
  customerId = null,
  enabled = true,
  minTimeMs = 5000,
  distanceFilter = 5,
}: Options = {}) {
  const isSeen = useIsSeen();
  const isOn = isSeen && enabled && Boolean(customerId);
  const isSending = useRef(false);
  /** When the last upload that arrived was begun. */
  const sentAt = useRef(0);

  const send = useEffectEvent(async ({latitude, longitude}: Point) => {
    const now = Date.now();
    const isDue = !minTimeMs || now - sentAt.current >= minTimeMs;
    if (!latitude || !longitude || isSending.current || !isDue) {
      return;
    }
    isSending.current = true;
    try {
      const timestamp = Math.floor(now / 1000);
      const place = {customerId: String(customerId), latitude, longitude, timestamp};
      await mutate(mutationSendCustomerLocation, place);
      sentAt.current = now;
      // Where customers are belongs into no log.
      console.log('[sendCustomerLocation] success');
    } catch (error) {
      // The next position goes out at once.
      console.log('[sendCustomerLocation] error', replyText(error, ''));
    } finally {
      isSending.current = false;
    }
  });

  useEffect(() => {
    if (!isOn) {
      return undefined;
    }
    let stop = () => {};
    let isWanted = true;
    void askPermission().then(isAllowed => {
      if (!isAllowed) {
        console.log('[sendCustomerLocation] skipped (no permission)');
      } else if (isWanted) {
        console.log('[sendCustomerLocation] started', {minTimeMs, distanceFilter});
        const endWatch = watchPosition({
          onMove: point => void send(point),
          onError: error => console.log('[sendCustomerLocation] watch error', replyText(error, '')),
          distanceFilter,
          intervalMs: minTimeMs,
        });
        stop = () => {
          endWatch();
          console.log('[sendCustomerLocation] stopped');
        };
      }
    });
    return () => {
      isWanted = false;
      stop();
    };
  }, [isOn, customerId, minTimeMs, distanceFilter]);
}
