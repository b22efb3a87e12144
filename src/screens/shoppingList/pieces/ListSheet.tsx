import {semanticCornerRadius} from '@brevant/design-system';

import {SheetBar} from '@/components/headers/SheetBar';
import {Sheet} from '@/components/Sheet';
import type {SheetProps} from '@/components/sheet/types';
import {useDesignSystem} from '@/components/theme/useDesignSystem';

/** Of the sheets that hold a list of products. */
export const TALL_SHEET = 700;

export type SheetHandle = {open: () => void; close: () => void};

/** A sheet in the design system's look, with a title and a back button that closes it. */
export function ListSheet({title, ...sheet}: SheetProps & {title: string}) {
  const {colors} = useDesignSystem();
  return (
    <Sheet
      label={title}
      backgroundColor={colors['surface/base']}
      handleColor={colors['overlay/s-inverse']}
      cornerRadius={semanticCornerRadius.container.xl}
      header={<SheetBar title={title} onBack={() => sheet.onClose('back')} />}
      {...sheet}
    />
  );
}
