/*
 * Shows the divider alone on the stage, with no controls under it.
 */
import {Divider} from '../../components/label/Divider';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

export function DividerScreen({c}: ScreenProps) {
  return <Playground c={c} stage={<Divider />} />;
}
DividerScreen.title = 'Divider';
