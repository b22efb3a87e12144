import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {useContext, useEffect, useEffectEvent, useId} from 'react';

import {dropLayer, hasLayer, showLayer} from './LayerHost';
import {SheetView} from './sheet/SheetView';
import type {SheetProps} from './sheet/types';

/**
 * The sheet under every sheet of the app. It covers all screens, modal ones and open sheets too, so
 * close it before you navigate. The content is drawn beside the screens: of the contexts around the
 * `Sheet` it finds only the navigation, and those that enclose the whole app.
 */
export function Sheet(props: SheetProps) {
  const id = useId();
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  const draw = useEffectEvent((isOpen: boolean) => {
    if (isOpen || hasLayer(id)) {
      showLayer(
        id,
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>
            <SheetView {...props} isOpen={isOpen} onGone={() => dropLayer(id)} />
          </NavigationRouteContext>
        </NavigationContext>,
      );
    }
  });
  useEffect(() => draw(props.isOpen));
  // A screen that goes while its sheet is open lets it slide out.
  useEffect(() => () => draw(false), []);

  return null;
}
