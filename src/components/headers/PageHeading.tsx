import type {ComponentProps} from 'react';

import {CustomText} from '@/components/CustomText';

import {usePageTitle} from './usePageTitle';

/** The heading of a page that has it in its content, and not in a bar of the kit. */
export function PageHeading(props: ComponentProps<typeof CustomText>) {
  usePageTitle(props.children);
  return <CustomText accessibilityRole="header" aria-level={1} {...props} />;
}
