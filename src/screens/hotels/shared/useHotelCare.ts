import {useAppSelector} from '@/store/hooks';

/** Whether this customer may write to customer care about hotels. */
export const useHotelCare = () =>
  useAppSelector(({auth, splash: {splashData}}) =>
    Boolean(
      splashData.support_chat_enabled_in_hotels &&
      (auth.isLogin || splashData.support_chat_enabled_in_hotels_guest),
    ),
  );
