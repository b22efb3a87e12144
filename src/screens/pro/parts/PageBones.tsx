import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';

export const PageBones = () => (
  <View aria-busy style={styles.bones}>
    {[96, 220, 140].map(height => (
      <Bone key={height} width="100%" height={height} radius={24} />
    ))}
  </View>
);

const styles = StyleSheet.create({bones: {gap: 12, padding: 16}});
