import type {Asked} from '@dev-backend/asked';
import {bannerPicture, tilePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {SentBy} from '@/records/route';
import type {rideConfigGet} from '@/records/routes/rides';

import {VEHICLES} from './vehicles';

export const rideConfigReply = (asked: Asked): SentBy<typeof rideConfigGet> => ({
  data: {
    find_nearby: {is_enabled: true, interval: 5000, calls_limit: 10},
    banners: [
      {
        image: bannerPicture(asked, {
          shape: 'wide',
          title: ['Bring a friend', 'ادعُ صديقاً'],
          line: ['Both of you ride for less', 'مشوار أوفر لكليكما'],
          action: ['Invite', 'ادعُ الآن'],
          motif: '🚕 🎁',
          seed: 61,
        }),
        navigate_to: 'RIDE_REFERRAL',
      },
    ],
    vehicles: VEHICLES.map(({id, name, about, motif}) => ({
      vehicleName: say(name, asked),
      vehicleType: id,
      description: say(about, asked),
      image: tilePicture(asked, motif),
    })),
  },
});
