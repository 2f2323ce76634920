import { PlainScreen } from '@/modules/common';

export default function RecentlyViewedProductsView() {
  return <PlainScreen title="Shop:shopSearchScreen.recentlyViewed" />;
}
