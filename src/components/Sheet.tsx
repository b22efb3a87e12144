import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {useContext, useEffect, useEffectEvent, useId, useRef} from 'react';
import {Keyboard} from 'react-native';

import {Boundary} from './Boundary';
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
  /** What it showed while it was open: owners often forget their data as they close it. */
  const shown = useRef(props);

  const giveUp = () => {
    dropLayer(id);
    props.onClose('code');
    props.onClosed?.('code');
  };
  const draw = useEffectEvent((isOpen: boolean) => {
    if (isOpen) {
      shown.current = props;
      if (!hasLayer(id)) {
        Keyboard.dismiss();
      }
    } else if (!hasLayer(id)) {
      return;
    }
    showLayer(
      id,
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <Boundary name="A sheet" onError={giveUp}>
            <SheetView
              {...shown.current}
              isOpen={isOpen}
              onClosed={props.onClosed}
              onGone={() => dropLayer(id)}
            />
          </Boundary>
        </NavigationRouteContext>
      </NavigationContext>,
    );
  });
  useEffect(() => draw(props.isOpen));
  // A screen that goes while its sheet is open lets it slide out.
  useEffect(() => () => draw(false), []);

  return null;
}
