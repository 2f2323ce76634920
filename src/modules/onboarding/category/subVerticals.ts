/*
 * Holds the choices of the second selector, one list per category, and a map that finds the list
 * by category key. The map's keys have to match those of `verticals` exactly; the view falls back
 * to an empty list for an unknown key, so a mismatch would show a heading without chips rather
 * than an error. The chosen key goes to the service as the second entry of `verticals`, and the
 * label is for display only.
 */
import type { Verticals } from './verticals';

/**
 * The longest list, with 15 entries, so its last chip starts to slide in after 14 * 50 = 700 ms.
 * The labels are written out because they can't be derived from the keys: `hr` becomes "HR", not
 * "Hr".
 */
export const BusinessSubVerticals: Verticals = {
  'agency-&-consulting': 'Agency & Consulting',
  automobiles: 'Automobiles',
  crafts: 'Crafts',
  'financial-services': 'Financial Services',
  'home-improvement-&-maintenance': 'Home Improvement & Maintenance',
  'hr-&-recruiting': 'HR & Recruiting',
  'legal-services': 'Legal Services',
  'marketing-&-advertising': 'Marketing & Advertising',
  'public-relations': 'Public Relations',
  'real-estate': 'Real Estate',
  recreation: 'Recreation',
  'shopping-&-retail': 'Shopping & Retail',
  startup: 'Startup',
  'venture-capital': 'Venture Capital',
  weddings: 'Weddings',
};

/**
 * `crafts` is in the Business list too. A sub-category key is therefore unique only together with
 * its category: `['creative', 'crafts']` differs from `['business', 'crafts']`.
 */
export const CreativeSubVerticals: Verticals = {
  adult: 'Adult',
  cosplay: 'Cosplay',
  crafts: 'Crafts',
  designer: 'Designer',
  'digital-creator': 'Digital Creator',
  influencer: 'Influencer',
  model: 'Model',
  'visual-arts': 'Visual Arts',
  writer: 'Writer',
};

/**
 * "E-learning" keeps the hyphen of its key, whereas the hyphens of the other keys here become
 * spaces.
 */
export const EducationSubVerticals: Verticals = {
  'campus-organizations': 'Campus Organizations',
  'e-learning': 'E-learning',
  'schools-&-universities': 'Schools & Universities',
  teacher: 'Teacher',
};

/**
 * Entries show in the order written here, so a new one belongs at its alphabetical place.
 */
export const EntertainmentSubVerticals: Verticals = {
  actor: 'Actor',
  comedy: 'Comedy',
  'dance-&-theatre': 'Dance & Theatre',
  'film-&-tv': 'Film & TV',
  'gaming-&-esports': 'Gaming & Esports',
  'live-events': 'Live Events',
  music: 'Music',
  'performance-art': 'Performance Art',
  'publications-&-digital-media': 'Publications & Digital Media',
  'radio-&-podcasts': 'Radio & Podcasts',
  sports: 'Sports',
  'talent-agency': 'Talent Agency',
  'talent-management': 'Talent Management',
};

/**
 * Found under `fashion-&-beauty`; the constant's name is shorter than the key.
 */
export const FashionSubVerticals: Verticals = {
  'clothing-&-accessories': 'Clothing & Accessories',
  fragrances: 'Fragrances',
  'hair-care': 'Hair Care',
  jewelry: 'Jewelry',
  'makeup-&-skincare': 'Makeup & Skincare',
  'nail-care': 'Nail Care',
  shoes: 'Shoes',
  'tattoos-&-piercings': 'Tattoos & Piercings',
};

/**
 * Found under `food-&-beverage`, so looking it up as `food` would give no list.
 */
export const FoodSubVerticals: Verticals = {
  alcohol: 'Alcohol',
  'bars-&-restaurants': 'Bars & Restaurants',
  chef: 'Chef',
  'coffee-&-tea': 'Coffee & Tea',
  desserts: 'Desserts',
  groceries: 'Groceries',
  'home-cooking': 'Home Cooking',
};

/**
 * Found under `government-&-politics`.
 */
export const GovernmentSubVerticals: Verticals = {
  activism: 'Activism',
  'countries-&-municipalities': 'Countries & Municipalities',
  'emergency-services': 'Emergency Services',
  judiciary: 'Judiciary',
  'law-enforcement': 'Law Enforcement',
  library: 'Library',
  'military-&-veterans': 'Military & Veterans',
  policy: 'Policy',
  'politicians-&-campaigns': 'Politicians & Campaigns',
  'public-services': 'Public Services',
};

/**
 * Found under `health-&-wellness`.
 */
export const HealthSubVerticals: Verticals = {
  cannabis: 'Cannabis',
  fitness: 'Fitness',
  healthcare: 'Healthcare',
  'life-coaching': 'Life Coaching',
  nutrition: 'Nutrition',
  'retreats-&-spas': 'Retreats & Spas',
  spirituality: 'Spirituality',
};

/**
 * Found under `non-profit`, with the hyphen.
 */
export const NonProfitSubVerticals: Verticals = {
  climate: 'Climate',
  'community-organization': 'Community Organization',
  'disaster-relief': 'Disaster Relief',
  'diversity-&-inclusion': 'Diversity & Inclusion',
  museums: 'Museums',
  wildlife: 'Wildlife',
};

/**
 * `not-listed` is an ordinary key, sent as `['other', 'not-listed']`. It opens no text field, and
 * `verticalsOther` stays empty with it.
 */
export const OtherSubVerticals: Verticals = {
  'affiliate-marketing': 'Affiliate Marketing',
  'contests-&-giveaways': 'Contests & Giveaways',
  crowdfunding: 'Crowdfunding',
  'electronic-press-kit': 'Electronic Press Kit',
  'fan-club': 'Fan Club',
  memes: 'Memes',
  'not-listed': 'Not Listed',
  personal: 'Personal',
  pets: 'Pets',
  portfolio: 'Portfolio',
  'public-figure': 'Public Figure',
  religion: 'Religion',
};

/**
 * "SaaS" is another label whose capitals the key doesn't tell.
 */
export const TechSubVerticals: Verticals = {
  edutech: 'Edutech',
  fintech: 'Fintech',
  hardware: 'Hardware',
  'mobile-app': 'Mobile App',
  saas: 'SaaS',
  'social-media': 'Social Media',
};

/**
 * Found under `travel-&-tourism`.
 */
export const TravelSubVerticals: Verticals = {
  attractions: 'Attractions',
  'hotels-&-lodging': 'Hotels & Lodging',
  transportation: 'Transportation',
};

/** The sub-categories of each category. */
export const subVerticals: Readonly<Record<string, Verticals>> = {
  business: BusinessSubVerticals,
  creative: CreativeSubVerticals,
  education: EducationSubVerticals,
  entertainment: EntertainmentSubVerticals,
  'fashion-&-beauty': FashionSubVerticals,
  'food-&-beverage': FoodSubVerticals,
  'government-&-politics': GovernmentSubVerticals,
  'health-&-wellness': HealthSubVerticals,
  'non-profit': NonProfitSubVerticals,
  other: OtherSubVerticals,
  tech: TechSubVerticals,
  'travel-&-tourism': TravelSubVerticals,
};
