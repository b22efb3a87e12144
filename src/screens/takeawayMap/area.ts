import type {Region} from '@/device/map';
import type {Point} from '@/records/common';
import type {MapBox} from '@/records/routes/nearby';
import type {Vendor} from '@/records/vendor';

/** Of the map's height and width. Pins at the very edge would lie under its bars. */
const INNER_SHARE = 0.7;

export const regionAround = ({latitude, longitude}: Point, degrees: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: degrees,
  longitudeDelta: degrees,
});

export function cornersOf(region: Region, share = 1): MapBox {
  const up = (region.latitudeDelta * share) / 2;
  const across = (region.longitudeDelta * share) / 2;
  return {
    northEast: {latitude: region.latitude + up, longitude: region.longitude + across},
    southWest: {latitude: region.latitude - up, longitude: region.longitude - across},
  };
}

/** The part of the map whose vendors are asked for. */
export const queryBoxOf = (region: Region) => cornersOf(region, INNER_SHARE);

/** A map without a size yet reports no span. */
export const isReadable = (region: Region) =>
  Object.values(region).every(Number.isFinite) && region.latitudeDelta > 0;

/** A vendor without one is listed, but has no pin. */
export const pointOf = ({vendor_lat, vendor_lng}: Vendor): Point | undefined =>
  vendor_lat && vendor_lng ? {latitude: vendor_lat, longitude: vendor_lng} : undefined;
