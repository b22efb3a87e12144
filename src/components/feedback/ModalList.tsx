import {SheetList, type SheetListProps} from '@/components/sheet/SheetList';

/** For `lazyPage` only: pages import `SheetList` directly, so a lazy one would land in the start. */
export default function ModalList(props: SheetListProps<unknown>) {
  return <SheetList {...props} />;
}
