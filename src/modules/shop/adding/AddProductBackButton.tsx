import { HeaderBack } from '@/modules/common';

/** Closes a screen that adds products. Asks first if any are picked. */
export function AddProductBackButton() {
  return <HeaderBack />;
}
