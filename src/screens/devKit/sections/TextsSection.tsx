import {CustomText} from '@/components/CustomText';
import {type TypeName, typography} from '@/components/theme';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';

const PRESETS = Object.keys(typography) as TypeName[];

export function TextsSection() {
  const {values, controls} = useControls({
    children: 'Delivered #today# before 18:00',
    type: oneOf(...PRESETS),
    textAlign: oneOf('left', 'center', 'right'),
    fontWeight: oneOf('', '400', '500', '700', '900'),
    del: false,
    enableHighlight: true,
  });
  return (
    <>
      <Piece name="CustomText" controls={controls}>
        <CustomText {...values} />
      </Piece>
      <Piece name="typography">
        {PRESETS.map(type => (
          <CustomText key={type} type={type}>
            {type} طلبك في الطريق
          </CustomText>
        ))}
      </Piece>
    </>
  );
}
