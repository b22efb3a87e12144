import {useState} from 'react';

export type Choice<Option extends string> = {options: readonly Option[]};

/** A property that takes one of these values; it starts with the first. */
export const oneOf = <Option extends string>(...options: Option[]): Choice<Option> => ({options});

/** What can be changed live: a switch, a text or a choice, by property name. */
type Properties = Record<string, boolean | string | Choice<string>>;

type Values<P extends Properties> = {
  [Name in keyof P]: P[Name] extends Choice<infer Option>
    ? Option
    : P[Name] extends boolean
      ? boolean
      : string;
};

export type Control = {name: string; set: (value: boolean | string) => void} & (
  | {kind: 'switch'; value: boolean}
  | {kind: 'text'; value: string}
  | {kind: 'choice'; value: string; options: readonly string[]}
);

/** Gives the values to draw a piece with, and the controls that change them. */
export function useControls<P extends Properties>(properties: P) {
  const [changed, setChanged] = useState<Record<string, boolean | string>>({});

  const controls = Object.entries(properties).map(([name, property]): Control => {
    const set = (value: boolean | string) => setChanged(before => ({...before, [name]: value}));
    if (typeof property === 'object') {
      const value = String(changed[name] ?? property.options[0]);
      return {name, set, kind: 'choice', value, options: property.options};
    }
    return typeof property === 'boolean'
      ? {name, set, kind: 'switch', value: Boolean(changed[name] ?? property)}
      : {name, set, kind: 'text', value: String(changed[name] ?? property)};
  });
  const values = Object.fromEntries(controls.map(({name, value}) => [name, value]));
  return {values: values as Values<P>, controls};
}
