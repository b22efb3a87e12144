import {type ReactNode, useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {wp} from '@/utils/sizing';

type Props = {title: string; defaultOpen?: boolean; children: ReactNode};

/** A heading that shows what it stands for when it is pressed. */
export function CollapsibleSection({title, defaultOpen = false, children}: Props) {
  const [isOpen, setOpen] = useState(defaultOpen);
  return (
    <Card>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.row}>
        <CustomText type="H4" style={styles.title}>
          {title}
        </CustomText>
        <Icon name={isOpen ? 'arrow-up-s-line' : 'arrow-down-s-line'} size={wp(20)} />
      </Pressable>
      {isOpen && children}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  title: {flex: 1},
});
