import type {LanguageId} from '@/constants/enumerations';

const only = (...kinds: string[]) => ['in', ['get', 'kind'], ['literal', kinds]];

/** Widths at zoom levels, in between they grow as streets do. */
const widths = (...stops: number[]) => ['interpolate', ['exponential', 1.6], ['zoom'], ...stops];

const ground = (kind: string, colour: string) => ({
  id: kind,
  type: 'fill',
  source: 'town',
  filter: only(kind),
  paint: {'fill-color': colour},
});

const street = (id: string, kind: string, minzoom: number, colour: string, width: unknown) => ({
  id,
  type: 'line',
  source: 'town',
  minzoom,
  filter: only(kind),
  layout: {'line-cap': 'round', 'line-join': 'round'},
  paint: {'line-color': colour, 'line-width': width},
});

/** The town in quiet colours, for a map painter that draws letters itself. */
export function mapStyle(town: string, language: LanguageId) {
  const label = (kind: string, minzoom: number, size: number, ink: string, more?: object) => ({
    id: `${kind}-names`,
    type: 'symbol',
    source: 'town',
    minzoom,
    filter: ['all', only(kind), ['has', 'name_en']],
    layout: {
      'text-field': ['get', language ? 'drawn_ar' : 'name_en'],
      'text-font': ['sans-serif'],
      'text-size': size,
      ...more,
    },
    paint: {'text-color': ink, 'text-halo-color': '#ffffff', 'text-halo-width': 1.4},
  });
  return {
    version: 8,
    sources: {town: {type: 'geojson', data: town}},
    layers: [
      {id: 'ground', type: 'background', paint: {'background-color': '#f5f3ee'}},
      ground('sand', '#f1e6cf'),
      ground('water', '#b9dff0'),
      ground('park', '#cfe8c4'),
      ground('airfield', '#e6e6ec'),
      {
        ...ground('building', '#e8e3d9'),
        minzoom: 13,
        paint: {'fill-color': '#e8e3d9', 'fill-outline-color': '#dbd4c7'},
      },
      street('lane-edges', 'lane', 14, '#e3ddd0', widths(14, 2.4, 16, 9, 18, 26)),
      street('road-edges', 'road', 0, '#eccb8a', widths(10, 1.6, 16, 17, 18, 40)),
      street('lanes', 'lane', 11.5, '#ffffff', widths(11.5, 0.5, 14, 1.6, 16, 7.5, 18, 23)),
      street('roads', 'road', 0, '#ffe9b8', widths(10, 1, 16, 14.5, 18, 36)),
      label('lane', 15, 11, '#7d776b', {'symbol-placement': 'line'}),
      label('road', 12.5, 12, '#7a6432', {'symbol-placement': 'line'}),
      label('park', 13, 12, '#3f7a35'),
      label('water', 11.5, 13, '#3f7fa0'),
      label('place', 13.5, 12, '#54433a'),
      label('area', 0, 15, '#3a3a3a'),
    ],
  };
}
