/** Keys and labels, in the order in which they show. The service stores the keys. The labels aren't translated. */
export type Verticals = Readonly<Record<string, string>>;

export const verticals: Verticals = {
  business: 'Business',
  creative: 'Creative',
  education: 'Education',
  entertainment: 'Entertainment',
  'fashion-&-beauty': 'Fashion & Beauty',
  'food-&-beverage': 'Food & Beverage',
  'government-&-politics': 'Government & Politics',
  'health-&-wellness': 'Health & Wellness',
  'non-profit': 'Non-Profit',
  other: 'Other',
  tech: 'Tech',
  'travel-&-tourism': 'Travel & Tourism',
};

export const verticalEmojis: Verticals = {
  business: '🏢',
  creative: '🎨',
  education: '📚',
  entertainment: '🎶',
  'fashion-&-beauty': '👗',
  'food-&-beverage': '🍕',
  'government-&-politics': '⚖️',
  'health-&-wellness': '🍎',
  'non-profit': '💗',
  other: '😎',
  tech: '🖥',
  'travel-&-tourism': '✈️',
};
