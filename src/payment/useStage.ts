import {useEffect, useRef, useState} from 'react';

import type {Decision} from './ending';
import type {Looking} from './LookingSheet';
import type {OpenPage, PageResult} from './page/types';

export type Stage =
  | {name: 'idle' | 'working' | 'paid'}
  | ({name: 'looking'} & Looking)
  | {name: 'page'; open: OpenPage; end: (result: PageResult) => void};

/** What the engine shows while an attempt is under way; `PaymentLayers` draws it. */
export function useStage() {
  const [stage, setStage] = useState<Stage>({name: 'idle'});
  const endPage = useRef<(result: PageResult) => void>(undefined);
  useEffect(() => () => endPage.current?.({status: 'abandoned'}), []);

  return {
    stage,
    rest: (isPaid: boolean) => setStage({name: isPaid ? 'paid' : 'idle'}),
    showLoader: () => setStage({name: 'working'}),
    async showPage(open: OpenPage) {
      const result = await new Promise<PageResult>(end => {
        endPage.current = end;
        setStage({name: 'page', open, end});
      });
      setStage({name: 'working'});
      return result;
    },
    askCustomer: (since: number, listLabel: string) =>
      new Promise<Decision>(decide => setStage({name: 'looking', since, listLabel, decide})),
  };
}
