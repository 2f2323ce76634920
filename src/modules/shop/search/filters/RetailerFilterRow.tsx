/*
 * A checkbox row whose checked state comes from the filter store and isn't kept locally, so a
 * reset elsewhere unchecks it.
 */
import { CheckBoxListItem } from '../../CheckBoxListItem';
import { ShopSearchFilterStore, useShopSearchFilterStore } from '../ShopSearchFilterStore';

/** Adds a retailer to the filters at once, or removes it. */
export function RetailerFilterRow({ id, label }: { id: string; label: string }) {
  const isChosen = useShopSearchFilterStore(({ filters }) => filters.vendors.includes(id));

  function toggle() {
    const { filters, setFilters } = ShopSearchFilterStore.getState();
    // Taking the id out first keeps it from being listed twice when it is added.
    const others = filters.vendors.filter((vendor) => vendor !== id);
    setFilters({ ...filters, vendors: isChosen ? others : [...others, id] });
  }

  return <CheckBoxListItem label={label} isChecked={isChosen} onToggle={toggle} />;
}
