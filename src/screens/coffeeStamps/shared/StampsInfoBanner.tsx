import {WidgetCard} from '@/components/WidgetCard';
import {useExperiment} from '@/hooks/useExperiment';
import {useGo} from '@/hooks/useGo';
import {useAppSelector} from '@/store/hooks';

export function useStampsInfoVisible() {
  const hasStamps = useAppSelector(state => state.auth.isLogin && state.home.stamps_info !== null);
  return useExperiment('coffee-stamp').isOn && hasStamps;
}

/** The way from home to the customer's stamp cards. */
export function StampsInfoBanner() {
  const go = useGo();
  const info = useAppSelector(state => state.home.stamps_info);
  return (
    info && (
      <WidgetCard
        icons={info.icon ? [info.icon] : []}
        titleText={info.title}
        subtitle={info.subtitle}
        onPress={() => go('Common', 'TreasureStamps', {entry_point: 'home_widget'})}
      />
    )
  );
}
