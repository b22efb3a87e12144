/*
 * Shows a ToolBar with three sample actions and a control for its type. The type also decides the
 * ground behind the bar: a photo for 'overlay', a sunken panel for the other two.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ToolBar} from '../../components/nav-bar/ToolBar';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {SegmentedRow} from '../controls/SegmentedRow';
import {PhotoCard} from '../PhotoCard';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {barActions} from './barActions';

const TYPES = [
  {label: 'Default', value: 'default'},
  {label: 'Elevated', value: 'elevated'},
  {label: 'Overlay', value: 'overlay'},
] as const;

export function ToolBarScreen({c, arabic}: ScreenProps) {
  const [type, setType] = useState<(typeof TYPES)[number]['value']>('default');
  // The close action isn't used here. The array on the next line sets the order in which the
  // actions are handed over.
  const {search, favourite, deals} = barActions(arabic);
  // Built once and placed in either ground. The two grounds are different components, so moving to
  // or from 'overlay' mounts the bar anew.
  const toolBar = <ToolBar type={type} arabic={arabic} actions={[search, favourite, deals]} />;

  return (
    <Playground
      c={c}
      stage={
        type === 'overlay' ? (
          <PhotoCard style={styles.ground}>{toolBar}</PhotoCard>
        ) : (
          <View style={[styles.ground, styles.panel, {backgroundColor: c['surface/sunken']}]}>
            {toolBar}
          </View>
        )
      }>
      <SegmentedRow label="Type" options={TYPES} value={type} onChange={setType} c={c} last />
    </Playground>
  );
}
ToolBarScreen.title = 'ToolBar';

/**
 * Both grounds share the minimum height, so changing the type doesn't let the stage shrink below
 * it. Centring and rounding here belong to the plain panel.
 */
const styles = StyleSheet.create({
  ground: {minHeight: semanticSize.image['2xl']},
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: semanticCornerRadius.container.l,
  },
});
