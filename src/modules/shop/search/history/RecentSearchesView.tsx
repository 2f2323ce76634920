import { PlainScreen } from '@/modules/common';

export default function RecentSearchesView() {
  return <PlainScreen title="Shop:shopSearchScreen.recentSearches" />;
}
