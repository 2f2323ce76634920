import { useState } from 'react';
import { SheetHeader } from '@/modules/common';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

type Props = {
  title: string;
  hasDivider?: boolean;
  /** Offers the way back instead of closing, if another screen of the sheet came before. */
  withBackButton?: boolean;
};

export function ShopMenuHeader({ title, hasDivider, withBackButton = false }: Props) {
  // As the view opened: the header shouldn't change while the sheet closes.
  const [{ previousScreen, navigate }] = useState(ShopBottomSheetStore.getState);
  return (
    <SheetHeader
      title={title}
      hasDivider={hasDivider}
      onClose={() => navigate(null)}
      onBack={withBackButton && previousScreen ? () => navigate(previousScreen) : undefined}
    />
  );
}
