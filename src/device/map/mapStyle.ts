export type Rule = {
  featureType?: string;
  elementType?: string;
  stylers: ({color: string} | {visibility: 'on' | 'off'} | {weight: number})[];
};

/** One rule a line: feature ("" for all), part of it ("" for all), and a colour, "on", "off" or a weight. */
export const rules = (
  ...lines: [feature: string, part: string, ...looks: (string | number)[]][]
): Rule[] =>
  lines.map(([featureType, elementType, ...looks]) => ({
    ...(featureType && {featureType}),
    ...(elementType && {elementType}),
    stylers: looks.map(look => {
      if (typeof look === 'number') {
        return {weight: look};
      }
      return look === 'on' || look === 'off' ? {visibility: look} : {color: look};
    }),
  }));

/** A map without colours of its own, so that only what lies on it catches the eye. */
const quiet = (ground: string, road: string, water: string) =>
  rules(
    ['', 'geometry', ground],
    ['', 'labels.icon', 'on'],
    ['', 'labels.text.fill', '#616161'],
    ['', 'labels.text.stroke', ground],
    ['administrative.land_parcel', 'labels.text.fill', '#bdbdbd'],
    ['poi', 'geometry', '#eeeeee'],
    ['poi', 'labels.text.fill', '#757575'],
    ['poi.park', 'geometry', '#e5e5e5'],
    ['poi.park', 'labels.text.fill', '#9e9e9e'],
    ['road', 'geometry', road],
    ['road.arterial', 'labels.text.fill', '#757575'],
    ['road.highway', 'geometry', '#dadada'],
    ['road.highway', 'labels.text.fill', '#616161'],
    ['road.local', 'labels.text.fill', '#9e9e9e'],
    ['transit.line', 'geometry', '#e5e5e5'],
    ['transit.station', 'geometry', '#eeeeee'],
    ['water', 'geometry', water],
    ['water', 'labels.text.fill', '#9e9e9e'],
  );

/** The looks of a map on the phone, in the form that the map's maker asks for. */
export const MapStyle = {
  Retro: rules(
    ['', 'geometry', '#ebe3cd'],
    ['', 'labels.text.fill', '#523735'],
    ['', 'labels.text.stroke', '#f5f1e6'],
    ['administrative', 'geometry.stroke', '#c9b2a6'],
    ['administrative.land_parcel', 'geometry.stroke', '#dcd2be'],
    ['administrative.land_parcel', 'labels.text.fill', '#ae9e90'],
    ['landscape.natural', 'geometry', '#dfd2ae'],
    ['poi', 'geometry', '#dfd2ae'],
    ['poi', 'labels.text.fill', '#93817c'],
    ['poi.park', 'geometry.fill', '#a5b076'],
    ['poi.park', 'labels.text.fill', '#447530'],
    ['road', 'geometry', '#f5f1e6'],
    ['road.arterial', 'geometry', '#fdfcf8'],
    ['road.highway', 'geometry', '#f8c967'],
    ['road.highway', 'geometry.stroke', '#e9bc62'],
    ['road.highway.controlled_access', 'geometry', '#e98d58'],
    ['road.highway.controlled_access', 'geometry.stroke', '#db8555'],
    ['road.local', 'labels.text.fill', '#806b63'],
    ['transit.line', 'geometry', '#dfd2ae'],
    ['transit.line', 'labels.text.fill', '#8f7d77'],
    ['transit.line', 'labels.text.stroke', '#ebe3cd'],
    ['transit.station', 'geometry', '#dfd2ae'],
    ['water', 'geometry.fill', '#b9d3c2'],
    ['water', 'labels.text.fill', '#92998d'],
  ),
  Light: quiet('#f5f5f5', '#ffffff', '#c9c9c9'),
  Dark: rules(
    ['', 'geometry', '#1d2c4d'],
    ['', 'labels.text.fill', '#8ec3b9'],
    ['', 'labels.text.stroke', '#1a3646'],
    ['administrative.country', 'geometry.stroke', '#4b6878'],
    ['administrative.land_parcel', 'labels.text.fill', '#64779e'],
    ['administrative.province', 'geometry.stroke', '#4b6878'],
    ['landscape.man_made', 'geometry.stroke', '#334e87'],
    ['landscape.natural', 'geometry', '#023e58'],
    ['poi', 'geometry', '#283d6a'],
    ['poi', 'labels.text.fill', '#6f9ba5'],
    ['poi', 'labels.text.stroke', '#1d2c4d'],
    ['poi.park', 'geometry.fill', '#023e58'],
    ['poi.park', 'labels.text.fill', '#3c7680'],
    ['road', 'geometry', '#304a7d'],
    ['road', 'labels.text.fill', '#98a5be'],
    ['road', 'labels.text.stroke', '#1d2c4d'],
    ['road.highway', 'geometry', '#2c6675'],
    ['road.highway', 'geometry.stroke', '#255763'],
    ['road.highway', 'labels.text.fill', '#b0d5ce'],
    ['road.highway', 'labels.text.stroke', '#023e58'],
    ['transit', 'labels.text.fill', '#98a5be'],
    ['transit', 'labels.text.stroke', '#1d2c4d'],
    ['transit.line', 'geometry.fill', '#283d6a'],
    ['transit.station', 'geometry', '#3a4762'],
    ['water', 'geometry', '#0e1626'],
    ['water', 'labels.text.fill', '#4e6d70'],
  ),
  Default: quiet('#ECF1F4', '#E8E8E8', '#BCE0FC'),
  PaleBlue: rules(
    ['', 'geometry', '#f7f8fb'],
    ['', 'labels.icon', 'off'],
    ['', 'labels.text.fill', '#7c879a'],
    ['', 'labels.text.stroke', '#ffffff'],
    ['poi', '', 'off'],
    ['transit', '', 'off'],
    ['administrative', 'geometry.stroke', '#e2e6ee', 0.6],
    ['administrative.land_parcel', 'labels', 'off'],
    ['administrative.country', 'labels.text.fill', '#5f6b80'],
    ['landscape', 'geometry', '#f7f8fb'],
    ['landscape.man_made', 'geometry', '#f1f3f8'],
    ['landscape.natural', 'geometry', '#f4f7f9'],
    ['road', 'geometry', '#ffffff'],
    ['road', 'geometry.stroke', '#e7ebf2', 0.8],
    ['road', 'labels.text.fill', '#8a94a6'],
    ['road.highway', 'geometry.stroke', '#dde2ea', 1],
    ['road.highway', 'labels.text.fill', '#6f7b8f'],
    ['road.local', 'labels.text.fill', '#a3acbb'],
    ['poi.park', 'geometry', '#eaf3ef'],
    ['water', 'geometry', '#bcdbee'],
    ['water', 'labels.text.fill', '#7fa6be'],
  ),
};
