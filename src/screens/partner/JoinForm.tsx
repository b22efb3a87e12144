import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {DetailFields} from '@/components/form/DetailFields';
import {LoadFailure} from '@/components/LoadStates';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {useJoinProgram} from './useJoinProgram';

export function JoinForm({program_id}: {program_id: number}) {
  const text = useText();
  const {status, failure, retry, form, change, joinProgram, isLoading} = useJoinProgram(program_id);
  if (status === 'failed') {
    return (
      <View style={styles.failure}>
        <LoadFailure message={failure} onRetry={retry} />
      </View>
    );
  }
  return (
    <View style={styles.form}>
      {status === 'ready' ? (
        <DetailFields showsCallingCodes form={form} onChange={change} />
      ) : (
        [1, 2, 3].map(row => <Bone key={row} width="100%" height={wp(60)} radius={wp(16)} />)
      )}
      <ButtonV2
        disabled={status !== 'ready'}
        isLoading={isLoading}
        onPress={joinProgram}
        style={styles.join}>
        {text('join', 'Join')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  form: {gap: hp(12)},
  failure: {height: hp(290)},
  join: {marginTop: hp(8)},
});
