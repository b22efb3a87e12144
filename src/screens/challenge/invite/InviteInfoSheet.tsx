import {ButtonSecondary, typography} from '@brevant/design-system';
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import type {SheetHandle} from '@/screens/challenge/OnBoding';
import {GiftBox} from '@/screens/challenge/svg/GiftBox';
import {wp} from '@/utils/sizing';

type Props = {ref: Ref<SheetHandle>; title?: string; caption?: string; img?: string};

export function InviteInfoSheet({ref, img, ...info}: Props) {
  const text = useText();
  const title = info.title || text('challenge_invite_title', 'Invite a friend. Skip a box.');
  const caption =
    info.caption ||
    text(
      'challenge_invite_rule',
      'Earn one next-box skip when a new customer’s first QAR 50+ order is delivered.',
    );
  const {isArabic} = useDesignSystem();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true), close}));
  return (
    <Sheet isOpen={isOpen} onClose={close} handle="over" label={title}>
      <View style={styles.content}>
        <View style={styles.picture}>
          {img ? (
            <Picture source={img} resizeMode="contain" style={StyleSheet.absoluteFill} />
          ) : (
            <GiftBox />
          )}
        </View>
        <TokenText type={typography.title.section} isCentred>
          {title}
        </TokenText>
        <TokenText type={typography.bodyM.regular} color="text/secondary" isCentred>
          {caption}
        </TokenText>
        <ButtonSecondary
          fullWidth
          label={text('got_it', 'Got it')}
          arabic={isArabic}
          onPress={close}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: wp(12), padding: wp(16), paddingTop: wp(24)},
  picture: {alignSelf: 'center', width: 200, height: 200},
});
