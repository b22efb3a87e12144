import {
  ButtonIconSecondary,
  ButtonSecondary,
  Cross,
  Error as ErrorIcon,
  semanticSize,
  semanticSpacing,
  Success,
  typography,
} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Sheet} from '@/components/Sheet';
import {TokenText} from '@/components/TokenText';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';

const ICON_SIZE = semanticSize.image.m + semanticSpacing.section.m;

type Props = {
  isOpen: boolean;
  outcome: 'sent' | 'failed';
  message: string;
  caption?: string;
  onClose: () => void;
  /** What it offers besides. */
  children?: ReactNode;
};

/** How a transfer has ended. */
export function ResultSheet({isOpen, outcome, message, caption, onClose, children}: Props) {
  const text = useText();
  const {c, arabic} = useWalletDs();
  const close = () => {
    haptic('impactLight');
    onClose();
  };
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      label={message}
      handle="over"
      handleColor={c['overlay/s-inverse']}
      backgroundColor={c['surface/base']}>
      <View style={styles.content}>
        <View style={styles.news}>
          {outcome === 'sent' ? (
            <Success size={ICON_SIZE} color={c['icon/success']} />
          ) : (
            <ErrorIcon size={ICON_SIZE} color={c['icon/error']} />
          )}
          <TokenText type={children ? typography.title.section : typography.bodyL.bold} isCentred>
            {message}
          </TokenText>
          {caption && (
            <TokenText type={typography.bodyM.regular} color="text/secondary" isCentred>
              {caption}
            </TokenText>
          )}
        </View>
        {children}
        <ButtonSecondary
          fullWidth
          arabic={arabic}
          label={text('Done', text('OK', 'Done'))}
          onPress={close}
        />
        <ButtonIconSecondary
          size="md"
          icon={<Cross />}
          accessibilityLabel={text('Close', 'Close')}
          onPress={close}
          style={styles.close}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: 16, padding: 16},
  news: {alignItems: 'center', gap: 16, paddingTop: 32, paddingBottom: 8},
  close: {position: 'absolute', top: 16, end: 16},
});
