import type {AppStore} from '@/store/store';

/** Await it before a further product is added: the basket-limit sheet holds one, the next would take its place. */
export const basketLimitSheetClosed = (store: AppStore) =>
  new Promise<void>(resolve => {
    const isOpen = () => store.getState().modal.maxBasketPopupVisible;
    if (!isOpen()) {
      resolve();
      return;
    }
    const stop = store.subscribe(() => {
      if (!isOpen()) {
        stop();
        resolve();
      }
    });
  });
