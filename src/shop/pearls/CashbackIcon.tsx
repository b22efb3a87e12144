import Svg, {Circle, Path} from 'react-native-svg';

/** A coin with an arrow that comes back. */
export function CashbackIcon({size = 20}: {size?: number}) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={11} fill="#17A765" />
      <Circle cx={12} cy={12} r={9} fill="#2CC47D" />
      <Path
        d="M10 7 7.2 9.8l2.8 2.8M7.5 9.8h5.7a3.4 3.4 0 0 1 0 6.8H10"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
