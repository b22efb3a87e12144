import {fireEvent, screen} from '@testing-library/react-native';
import type * as React from 'react';
import {useState} from 'react';

import {renderOnScreen} from '@test/renderOnScreen';

import {Sheet} from '../Sheet';
import {Input} from './Input';

const mockWriteBack = jest.fn();

// React Native's own field, down to what it tells the phone's.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual<object>('react-native/Libraries/Components/TextInput/TextInput'),
);
jest.mock('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent', () => {
  const {Component, createElement} = jest.requireActual<typeof React>('react');
  return {
    __esModule: true,
    default: class extends Component {
      override render = () => createElement('AndroidTextInput', this.props);
    },
    Commands: {
      setTextAndSelection: (_: unknown, count: number, text: string) => mockWriteBack(count, text),
    },
  };
});

function NameSheet() {
  const [name, setName] = useState('');
  return (
    <Sheet isOpen onClose={() => {}}>
      <Input label="Name" value={name} onChangeText={typed => setName(typed.replace('x', ''))} />
    </Sheet>
  );
}

test('a field in a sheet gets back only what its owner has changed', async () => {
  renderOnScreen(<NameSheet />);
  const field = await screen.findByLabelText('Name');
  ['O', 'Om', 'Omx', 'Oma'].forEach((text, index) => {
    fireEvent(field, 'change', {nativeEvent: {text, eventCount: index + 1}});
  });
  expect(mockWriteBack.mock.calls).toEqual([[3, 'Om']]);
});
