import type {AJAXError, GeoJSONSource, Map as Painter, Tile, VectorTileSource} from 'maplibre-gl';

import {tryLater} from '../network/tryLater';

/** What an error of the painter tells besides its type. */
type Loss = {error: Partial<AJAXError>; sourceId?: string; tile?: Tile};

/** Not on a covered page. */
function onceInSight(element: Element, callback: () => void) {
  const observer = new IntersectionObserver(entries => {
    if (entries.some(({isIntersecting}) => isIntersecting)) {
      observer.disconnect();
      callback();
    }
  });
  observer.observe(element);
}

/** Asks again for what a map has not got, each part for itself: what is there stays as it is. */
export function createLostParts() {
  const parts = new Map<string, {tries: number; giveUp: () => void}>();

  function askLater(part: string, place: Element, ask: () => void) {
    const {tries = 0, giveUp} = parts.get(part) ?? {};
    giveUp?.();
    const again = () => onceInSight(place, ask);
    parts.set(part, {tries: tries + 1, giveUp: tryLater(again, tries)});
  }

  /** For each error of a painter. */
  function follow(painter: Painter, style: string, {error, sourceId, tile}: Loss) {
    const {status = 0} = error;
    const isRefused = status >= 400 && status < 500;
    const askFor = (part: string, ask: () => void) =>
      isRefused || askLater(part, painter.getContainer(), ask);

    if (!painter.getStyle()) {
      askFor('style', () => painter.setStyle(style, {diff: false}));
    } else if (sourceId && tile) {
      const {canonical, key} = tile.tileID;
      askFor(`${sourceId} ${key}`, () => painter.refreshTiles(sourceId, [canonical]));
    } else if (sourceId) {
      const source = painter.getSource<GeoJSONSource | VectorTileSource>(sourceId);
      if (source && 'setData' in source) {
        askFor(sourceId, () => source.setData(source.serialize().data));
      } else if (source && 'setUrl' in source) {
        askFor(sourceId, () => source.setUrl(source.url));
      }
    }
  }

  return {askLater, follow, giveUp: () => parts.forEach(({giveUp}) => giveUp())};
}
