import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

/** Nobody has seen what came up and aimed at something in it sooner. */
const SOONEST_MS = 400;

/** Lies over what has just come up: whoever presses twice means what lay there before. */
export function SecondPressGuard() {
  const [isNew, setNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setNew(false), SOONEST_MS);
    return () => clearTimeout(timer);
  }, []);
  // A phone leaves out views that draw nothing, unless they are told to stay.
  return isNew ? <View collapsable={false} style={StyleSheet.absoluteFill} /> : null;
}
