import {deviceInfo} from '@/device/deviceInfo';
import {canOpenOutside, openOutside} from '@/device/links';
import {showSystemAlert} from '@/device/systemAlert';

export type MapAppId = 'google' | 'apple' | 'waze';

type Degrees = number | string | null | undefined;
export type Coordinate = {latitude?: Degrees; longitude?: Degrees};

/** `probe` only asks whether the app is installed. */
type MapApp = {probe: string; directions: (to: string) => string};

const waze: MapApp = {probe: 'waze://', directions: to => `waze://?ll=${to}&navigate=yes`};

const APPS: Partial<Record<MapAppId, MapApp>> =
  deviceInfo.systemName === 'ios'
    ? {
        google: {
          probe: 'comgooglemaps://',
          directions: to => `comgooglemaps://?daddr=${to}&directionsmode=driving`,
        },
        apple: {probe: 'maps://', directions: to => `maps://?daddr=${to}&dirflg=d`},
        waze,
      }
    : {
        google: {
          probe: 'google.navigation:q=0,0',
          directions: to => `google.navigation:q=${to}&mode=d`,
        },
        waze,
      };

/** The apps on offer, in their order. */
const MAP_APPS = Object.keys(APPS) as MapAppId[];

const DECIMAL = /^-?\d+(\.\d+)?$/;

/** Anything but a plain number could change what the address does. */
async function openDirections({latitude, longitude}: Coordinate, address?: MapApp['directions']) {
  const isPlain = [latitude, longitude].every(degrees => DECIMAL.test(String(degrees)));
  if (!isPlain || !address || !(await openOutside(address(`${latitude},${longitude}`)))) {
    showSystemAlert({title: 'Error', message: 'Unable to open map application.'});
  }
}

export async function getInstalledMapApps(): Promise<MapAppId[]> {
  const answers = await Promise.all(MAP_APPS.map(app => canOpenOutside(APPS[app]?.probe ?? '')));
  return MAP_APPS.filter((_, index) => answers[index]);
}

export const openInMapApp = (app: MapAppId, coordinate: Coordinate) =>
  openDirections(coordinate, APPS[app]?.directions);

export const openMapInBrowser = (coordinate: Coordinate) =>
  openDirections(
    coordinate,
    to => `https://www.google.com/maps/dir/?api=1&destination=${to}&travelmode=driving`,
  );
