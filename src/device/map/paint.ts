import type {Map as Painter} from 'maplibre-gl';

import {MapStyle, type Rule, rules} from './mapStyle';

type Source = [featureType: string, elementType: string];

type Painted = [layer: string, property: string, ...sources: Source[]];

const names = (kind: string, source: Source): Painted[] => [
  [`${kind}-names`, 'text-color', source, ['', 'labels.text.fill']],
  [`${kind}-names`, 'text-halo-color', ['', 'labels.text.stroke']],
];

/** The layers of the browser's map, and the rules of a phone's look that colour them. */
const LAYERS: Painted[] = [
  ['ground', 'background-color', ['', 'geometry']],
  ['sand', 'fill-color', ['landscape.natural', 'geometry'], ['', 'geometry']],
  ['water', 'fill-color', ['water', 'geometry'], ['water', 'geometry.fill']],
  ['park', 'fill-color', ['poi.park', 'geometry'], ['poi.park', 'geometry.fill']],
  ['airfield', 'fill-color', ['poi', 'geometry'], ['', 'geometry']],
  ['building', 'fill-color', ['poi', 'geometry'], ['landscape.man_made', 'geometry']],
  ['building', 'fill-outline-color', ['poi.park', 'geometry'], ['road', 'geometry']],
  ['lane-edges', 'line-color', ['road', 'geometry.stroke'], ['poi.park', 'geometry']],
  ['lanes', 'line-color', ['road', 'geometry']],
  ['road-edges', 'line-color', ['road.highway', 'geometry.stroke'], ['water', 'geometry']],
  ['roads', 'line-color', ['road.highway', 'geometry'], ['road', 'geometry']],
  ...names('lane', ['road.local', 'labels.text.fill']),
  ...names('road', ['road.highway', 'labels.text.fill']),
  ...names('park', ['poi.park', 'labels.text.fill']),
  ...names('water', ['water', 'labels.text.fill']),
  ...names('place', ['poi', 'labels.text.fill']),
  ...names('area', ['', 'labels.text.fill']),
];

function colourOf(rules: readonly Rule[], sources: readonly Source[]): string | undefined {
  for (const [featureType, elementType] of sources) {
    const rule = rules.find(
      one => (one.featureType ?? '') === featureType && one.elementType === elementType,
    );
    const styler = rule?.stylers.find(one => 'color' in one);
    if (styler) {
      return styler.color;
    }
  }
  return undefined;
}

/** A browser has no pictures from above, only their colours. */
const FROM_ABOVE = rules(
  ['', 'geometry', '#7d765f'],
  ['landscape.natural', 'geometry', '#b39f78'],
  ['water', 'geometry', '#24475a'],
  ['poi.park', 'geometry', '#4f663f'],
  ['poi', 'geometry', '#b4ac9b'],
  ['road', 'geometry', '#8f8b80'],
  ['road.highway', 'geometry', '#a7a194'],
  ['', 'labels.text.fill', '#ffffff'],
  ['', 'labels.text.stroke', '#33312b'],
);

/**
 * Gives the function that colours the browser's map as the phone's would be: by one of the looks, as
 * from above, or, without either, in the map's own colours.
 */
export function createPaint(painter: Painter) {
  const layers = LAYERS.filter(([layer]) => painter.getLayer(layer));
  const own = layers.map(([layer, property]) => painter.getPaintProperty(layer, property));
  for (const [layer, property] of layers) {
    if (property === 'text-color') {
      painter.setLayoutProperty(layer, 'text-font', ['AeonikArabic-Medium', 'sans-serif']);
    }
  }
  return (look: keyof typeof MapStyle | undefined, isFromAbove: boolean) => {
    const wanted = isFromAbove ? FROM_ABOVE : look && MapStyle[look];
    layers.forEach(([layer, property, ...sources], index) => {
      painter.setPaintProperty(layer, property, wanted ? colourOf(wanted, sources) : own[index]);
    });
  };
}
