import {pickMedia} from './index.web';

const file = {name: 'cake.jpg', type: 'image/jpeg', size: 3};
const input = {files: [file], onchange() {}, remove() {}};
const choose = () => input.onchange();

it.each([
  ['Safari, which ignores a click once a sheet has closed', {click() {}, showPicker: choose}],
  ['a browser that knows only the click', {click: choose, showPicker: undefined}],
])(
  'opens the picker in %s',
  async (_, ways) => {
    Object.assign(input, ways);
    const document = {createElement: () => input, body: {append() {}}};
    Object.assign(globalThis, {document});
    jest.spyOn(URL, 'createObjectURL').mockReturnValue('blob:cake');
    expect(await pickMedia({source: 'library'})).toEqual({uri: 'blob:cake', ...file});
  },
  5000,
);
