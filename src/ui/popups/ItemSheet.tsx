/*
 * Opens a bottom sheet for an item given at that moment, so one sheet can serve a whole list. The
 * item is kept in state together with a counter, and both the content and the spoken name are made
 * from it.
 */
import { Fragment, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import type { KitProps } from '@/ui/kitProps';
import { BottomSheet, type BottomSheetHandle } from './BottomSheet';

export interface ItemSheetHandle<Item> {
  openWith(item: Item): void;
  close(): void;
}

interface Props<Item> extends KitProps {
  nameOf(item: Item): string;
  children(item: Item): ReactNode;
  ref?: Ref<ItemSheetHandle<Item>>;
}

/** A sheet about one thing, as it was when the sheet opened. Each opening begins afresh. */
export function ItemSheet<Item>({ nameOf, children, ref, ...sheetProps }: Props<Item>) {
  const sheet = useRef<BottomSheetHandle>(null);
  const [opened, setOpened] = useState<{ item: Item; count: number }>();
  useImperativeHandle(
    ref,
    () => ({
      openWith(item) {
        // The counter is the key of the content. Opening the same item twice gives 1 and then 2,
        // so the content is mounted anew and forgets what was typed or chosen in it.
        setOpened((previous) => ({ item, count: (previous?.count ?? 0) + 1 }));
        sheet.current?.open();
      },
      close: () => sheet.current?.close(),
    }),
    [],
  );
  return (
    <BottomSheet ref={sheet} accessibilityLabel={opened && nameOf(opened.item)} {...sheetProps}>
      {opened ? <Fragment key={opened.count}>{children(opened.item)}</Fragment> : null}
    </BottomSheet>
  );
}
