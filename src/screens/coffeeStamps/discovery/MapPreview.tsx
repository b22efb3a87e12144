import {AppMap} from '@/device/map';
import {useAppSelector} from '@/store/hooks';

const FALLBACK = {latitude: 25.276987, longitude: 55.296249};
const SPAN = {latitudeDelta: 0.02, longitudeDelta: 0.02};

/** The streets around the delivery place, as a picture. */
export default function MapPreview() {
  const place = useAppSelector(state => state.app.deliveryDetails);
  const latitude = Number(place?.latitude) || FALLBACK.latitude;
  const longitude = Number(place?.longitude) || FALLBACK.longitude;
  return (
    <AppMap
      key={`${latitude} ${longitude}`}
      region={{latitude, longitude, ...SPAN}}
      look="Light"
      gestures="none"
    />
  );
}
