import Svg, {Circle, Path} from 'react-native-svg';

export const STAMP_INK = '#1D59CB';

type Props = {
  size: number;
  /** Leaves the middle free for a text, in place of the check mark. */
  isBlank: boolean;
};

/** A stamp that has been earned, where the back end sends no picture. */
export function CompletedStamp({size, isBlank}: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 36 36" fill="none">
      <Circle cx={18} cy={18} r={16.5} fill="#DBEAFE" stroke={STAMP_INK} strokeWidth={2} />
      <Circle cx={18} cy={18} r={13.4} stroke={STAMP_INK} strokeDasharray="2 2.2" />
      {!isBlank && (
        <Path
          d="M12 18.5l4 4 8-9"
          stroke={STAMP_INK}
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
}
