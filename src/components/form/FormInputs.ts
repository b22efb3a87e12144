import {CheckBox} from './CheckBox';
import {FilledInput} from './FilledInput';
import {Input} from './Input';
import {MultilineInput} from './MultilineInput';
import {Radio} from './Radio';
import {Rating} from './Rating';
import {SearchInput} from './SearchInput';

/** The controls of forms. They keep no value: the page does, and it takes the taps on their rows. */
export const FormInputs = {
  Input,
  CheckBox,
  Radio,
  Rating,
  FilledInput,
  MultilineInput,
  SearchInput,
};
