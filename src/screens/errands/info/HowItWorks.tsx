import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Card} from '@/components/Card';
import {OptionRow} from '@/components/OptionRow';
import {Picture} from '@/components/Picture';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {InformationPage} from './InformationPage';
import {useErrandInfo, useLoadErrandInfo} from './useErrandInfo';

type Props = {
  isPickAndDrop: boolean;
  /** The tile or banner that has led to the form. */
  opener?: {img_url?: string; enable_info?: boolean | number};
};

/** Leads to the page that explains an errand, unless the opener has none or it did not come. */
export function HowItWorks({isPickAndDrop, opener = {}}: Props) {
  const text = useText();
  const {status} = useLoadErrandInfo(isPickAndDrop);
  const {info} = useErrandInfo(isPickAndDrop);
  const [isOpen, setOpen] = useState(false);
  const {img_url, enable_info = true} = opener;
  if (Number(enable_info) === 0 || (!info && status !== 'loading')) {
    return null;
  }
  return (
    <Card>
      <OptionRow
        icon="question"
        lead={img_url && <Picture source={img_url} resizeMode="contain" style={styles.picture} />}
        title={text('errand_how_it_works', 'How it works')}
        onPress={info && (() => setOpen(true))}
      />
      {isOpen && <InformationPage isPickAndDrop={isPickAndDrop} onClose={() => setOpen(false)} />}
    </Card>
  );
}

const styles = StyleSheet.create({picture: {width: wp(48), height: wp(48)}});
