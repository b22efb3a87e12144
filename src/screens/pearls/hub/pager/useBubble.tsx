import {useCustomModal} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {BottomActionSheet} from '@/screens/pearls/rewards/sheet/BottomActionSheet';
import {useClubAction} from '@/screens/pearls/useClubAction';
import {useAppSelector} from '@/store/hooks';
import {selectInViewTierBubbles} from '@/store/pearls/pearlsSelectors';

/** A bubble opens a listing or a sheet; where it names nothing, it leads home. */
export function useBubble() {
  const go = useGo();
  const follow = useClubAction();
  const {openModal, closeModal} = useCustomModal();
  const info = useAppSelector(selectInViewTierBubbles)?.info;
  const goHome = () => go('Bottom', 'Home');

  const leadOn = () => {
    closeModal();
    if (info?.action) {
      haptic('impactLight');
      follow(info.action);
    } else {
      goHome();
    }
  };

  const handleOnBubblePress = () => {
    if (!info) {
      goHome();
      return;
    }
    haptic('impactLight');
    const {filter} = info;
    if (filter?.filter_id) {
      follow({platform_id: filter.platform_id, filter_id: filter.filter_id});
    } else if (filter) {
      goHome();
    } else {
      openModal({
        fullFlow: true,
        children: (
          <BottomActionSheet
            title={info.title}
            subtitle={info.description}
            description={info.footer}
            image={info.image}
            btn_label={info.action_text}
            skipOverlay
            buttonProps={{variant: 'surface_secondary'}}
            closeModal={closeModal}
            onPress={leadOn}
          />
        ),
      });
    }
  };
  return {handleOnBubblePress};
}
