/** English in every language, for now. */
export const untranslated = {
  'Global:linkInBio': 'Link in bio',
  'Global:earnings': 'Earnings',
  'Navigation:linkInBio': 'Link in bio',
  'LinkOperations:ArchiveLink.Success': 'Link archived.',
  'LinkOperations:ArchiveCollection.Success': 'Collection archived.',
  'LinkInBio:theme': 'Theme',
  'LinkInBio:edit': 'Edit',
  'LinkInBio:share': 'Share',
  'SocialFeed:linkListCard.titlePlaceholder': 'Add a title',
  'SocialFeed:linkListCard.instagram.warningTitle': 'Access Instagram Grid on web',
  'SocialFeed:linkListCard.instagram.warningMessage':
    'Instagram Grid is currently not supported in the Corvessa app. For the full experience, visit Corvessa on the web.',
  'SocialFeed:linkListCard.tiktok.warningTitle': 'Access TikTok Grid on web',
  'SocialFeed:linkListCard.tiktok.warningMessage':
    'TikTok Grid is currently not supported in the Corvessa app. For the full experience, visit Corvessa on the web.',
} as const;
