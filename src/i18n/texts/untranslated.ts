/**
 * What the app says in English in every language, for now. To translate a text, move it to `en/` and `pt/`.
 *
 * English in a screen's own code is a mistake, apart from names, dates and units, what is written for a page's visitors, and
 * what a comment there says isn't translated.
 */
export const untranslated = {
  'Global:linkInBio': 'Link in bio',
  'Global:earnings': 'Earnings',
  'Global:noResults.searchTerm': ' for "{{searchTerm}}"',
  'Navigation:linkInBio': 'Link in bio',
  'uiMobile:ListPicker.noChoice': '-- Please Select Below --',
  'LinksList:schedule.Scheduled': 'Scheduled {{date}}',
  'LinksList:schedule.Expires': 'Expires {{date}}',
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
  'Analytics:maillingList.signUps': 'Sign ups',
  'NotifySubscribers:subscribers.sending': 'Sending',
  'ShareScreens:snapchatError.title': 'Snapchat share failed',
  'ShareScreens:snapchatError.message': 'Something has gone wrong, Try again soon!',
  'ShareLinkScreens:error.create': 'Error getting or creating the short link, please try again later.',
  'ShareLinkScreens:error.read': 'Error getting the short link, please try again later.',
  'ShareLinkScreens:error.destination': "Error updating the short link's destination please try again later.",
  'ShareLinkScreens:error.path': "Error updating the short link's path please try again later.",
  'ShareLinkScreens:error.availability': 'Error checking if the path is available, please try again later.',
  'QRCode:permissionTitle': 'Permission Required',
  'Settings:AccountSwitcher.switchedTo': 'Switched to {{username}}',
  'Settings:AccountSwitcher.unknownUser': 'Unknown',
  'Settings:socialLinkScreen.error.platformUrl.missing': 'Please enter a URL',
  'Settings:socialLinkScreen.error.platformUrl.invalid': 'Please enter a valid URL',
  'Settings:socialLinkScreen.error.platformUrl.otherSite': 'Please enter a valid {{platform}} URL',
  'Settings:analyticsIntegrations.invalid.facebookPixelId': 'Invalid Facebook ID',
  'Settings:analyticsIntegrations.invalid.facebookAccessToken':
    'Your Facebook Pixel setup couldn’t be updated. If you already had a working token, it was not removed. Please check the values and try again.',
  'Settings:analyticsIntegrations.invalid.googleAnalyticsId': 'Invalid Google Analytics ID',
  'Settings:analyticsIntegrations.invalid.tiktokPixelId': 'Invalid TikTok Pixel ID',
  'Settings:analyticsIntegrations.invalid.utmMedium': 'UTM Medium cannot be empty',
  'Settings:analyticsIntegrations.invalid.utmSource': 'UTM Source cannot be empty',
  'MailingListScreen:termsAndConditions.invalidUrl': 'Please enter a valid URL',
} as const;
