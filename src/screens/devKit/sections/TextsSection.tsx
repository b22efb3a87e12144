import {CustomText} from '@/components/CustomText';
import {RichText} from '@/components/richText/RichText';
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
      <Piece name="RichText">
        <RichText html="<h3>Before you travel</h3><p>Read the <a href='https://example.com'>rules</a> of <b>both</b> airlines.</p><ul><li>One bag of 23 kg</li><li>A seat by the window</li></ul>" />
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
