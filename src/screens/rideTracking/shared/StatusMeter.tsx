import {ProgressLine} from '@/components/ProgressLine';
import {TripStatus} from '@/constants/trip';

const FILLS: Record<string, number[]> = {
  [TripStatus.CREATED]: [100, 0, 0],
  [TripStatus.ACCEPTED]: [100, 0, 0],
  [TripStatus.ARRIVED_AT_PICKUP]: [100, 50, 0],
  [TripStatus.IN_PROGRESS]: [100, 75, 0],
  [TripStatus.ARRIVED_AT_DROP_OFF]: [100, 100, 75],
  [TripStatus.COMPLETED]: [100, 100, 100],
};

/** How far a trip has come, in three segments. The caller lays them out in a row. */
export function StatusMeter({status = ''}: {status?: string}) {
  const fills = FILLS[status] ?? [0, 0, 0];
  return fills.map((progress, index) => (
    <ProgressLine
      key={index}
      progress={progress}
      animate={fills[index - 1] === 100 && fills[index + 1] === 0}
    />
  ));
}
