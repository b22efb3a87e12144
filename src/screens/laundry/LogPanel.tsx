import {useState} from 'react';
import {Platform, ScrollView, StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {copyText} from '@/device/clipboard';
import {wp} from '@/utils/sizing';

import type {LogEntry} from './useLaundryLog';

const EDGES: Record<LogEntry['type'], string> = {
  console: '#2F7DE1',
  message: '#1FA463',
  customer: '#E8871E',
  error: '#D93025',
};

const textOf = ({time, type, message, data}: LogEntry) =>
  [time, type, message, data].filter(Boolean).join(' ');

/** For developers, below the partner's page. */
export function LogPanel({entries}: {entries: LogEntry[]}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {isOpen && (
        <View style={styles.panel}>
          <View style={styles.bar}>
            <CustomText type="P2_BOLD" color={colors.white}>
              Log of the partner’s page
            </CustomText>
            <CircleButtonV2
              size="small"
              iconName="file-copy-line"
              accessibilityLabel="Copy the log"
              onPress={() => void copyText(entries.map(textOf).join('\n'))}
            />
          </View>
          <ScrollView contentContainerStyle={styles.entries}>
            {entries.map((entry, index) => (
              <View key={index} style={[styles.entry, {borderStartColor: EDGES[entry.type]}]}>
                <CustomText type="P4" color={colors.white} style={styles.fixed}>
                  {textOf(entry)}
                </CustomText>
              </View>
            ))}
          </ScrollView>
        </View>
      )}
      <CircleButtonV2
        size="small"
        shadow
        iconName="list-check"
        accessibilityLabel={isOpen ? 'Hide the log' : 'Show the log'}
        onPress={() => setOpen(!isOpen)}
        style={styles.toggle}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: {flex: 2, backgroundColor: '#1B1430'},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: wp(16),
  },
  entries: {gap: 8, paddingHorizontal: wp(16), paddingBottom: 16},
  entry: {borderStartWidth: 3, paddingStart: 8},
  fixed: {fontFamily: Platform.select({ios: 'Menlo', default: 'monospace'})},
  toggle: {position: 'absolute', top: 100, end: 10},
});
