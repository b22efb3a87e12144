import {type ReactNode, useEffect, useId, useSyncExternalStore} from 'react';
import {StyleSheet, View} from 'react-native';

import {useBackButton} from '@/device/backRequest';
import {rootNavigationRef} from '@/navigation/rootReference';
import {guardSecondPress} from '@/utils/secondPress';

import {Boundary} from './Boundary';
import {Coverable} from './Coverable';

type Layer = {id: string; node: ReactNode};

let layers: readonly Layer[] = [];
const listeners = new Set<() => void>();

function publish(next: readonly Layer[]) {
  layers = next;
  listeners.forEach(tell => tell());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether something lies above the screens that the customer may be busy with. */
export const useIsScreenCovered = () => useSyncExternalStore(subscribe, () => layers.length > 0);

export const hasLayer = (id: string) => layers.some(layer => layer.id === id);

/** Draws above all screens and earlier layers. A layer that shows already keeps its place. */
export function showLayer(id: string, node: ReactNode) {
  const layer = {id, node};
  publish(
    hasLayer(id) ? layers.map(shown => (shown.id === id ? layer : shown)) : [...layers, layer],
  );
}

export function dropLayer(id: string) {
  publish(layers.filter(layer => layer.id !== id));
}

/**
 * Draws the screens and, above them, what has to cover every screen: sheets and loaders. They are
 * views of the same window, because two native modals cannot open side by side on iOS.
 */
export function LayerHost({children}: {children: ReactNode}) {
  const shown = useSyncExternalStore(subscribe, () => layers);
  useBackButton(() => {
    const canGoBack = rootNavigationRef.isReady() && rootNavigationRef.canGoBack();
    if (canGoBack) {
      rootNavigationRef.goBack();
    }
    return canGoBack;
  });
  return (
    <View style={styles.fill}>
      <Coverable isMain isCovered={shown.length > 0}>
        {children}
      </Coverable>
      {shown.map(({id, node}, index) => (
        <View key={id} style={StyleSheet.absoluteFill} pointerEvents="box-none">
          <Coverable isCovered={index < shown.length - 1}>
            <Boundary name="A layer" onError={() => dropLayer(id)}>
              {node}
            </Boundary>
          </Coverable>
        </View>
      ))}
    </View>
  );
}

/** Lifts its children above all screens for as long as it is there. */
export function Layer({children}: {children: ReactNode}) {
  const id = useId();
  useEffect(() => showLayer(id, children), [id, children]);
  useEffect(() => {
    guardSecondPress();
    return () => {
      guardSecondPress();
      dropLayer(id);
    };
  }, [id]);
  return null;
}

const styles = StyleSheet.create({fill: {flex: 1}});
