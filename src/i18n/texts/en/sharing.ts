// Also holds texts that no screen uses yet: see docs/glossary.md.
export const sharing = {
  'NotifySubscribers:screenTitle': 'Notify Subscribers',
  'NotifySubscribers:subscribers.subTitle':
    'Let your {{numberOfSubscribers}} subscriber know about this link. Send them an {{deliveryMethod}}',
  'NotifySubscribers:subscribers.subTitlePlural':
    'Let your {{numberOfSubscribers}} subscribers know about this link. Send them an {{deliveryMethod}}',
  'NotifySubscribers:subscribers.description':
    'Drive traffic and boost engagement by notifying subscribers whenever you add a new link.',
  'NotifySubscribers:subscribers.footer':
    '<0>You can send up to three notifications per day with a maximum of ten per week. </0><1>Why?</1>',
  'NotifySubscribers:subscribers.notifyButton': 'Notify Subscribers',
  'NotifySubscribers:subscribers.seePreviewButton': 'See Preview',
  'NotifySubscribers:subscribers.seeHowItWent': 'View Analytics',
  'NotifySubscribers:subscribers.deliverySMS': 'SMS',
  'NotifySubscribers:subscribers.deliveryMethodEmail': 'email',
  'NotifySubscribers:subscribers.dualDeliveryMethod': 'email or SMS',
  'NotifySubscribers:subscribers.success': 'Notifications sent {{dateNotificationSent}}',
  'NotifySubscribers:subscribers.sentMessage':
    '{{numberOfSubscribersWhoReceivedNotification}} subscriber received a notification.',
  'NotifySubscribers:subscribers.sentMessagePlural':
    '{{numberOfSubscribersWhoReceivedNotification}} subscribers received a notification.',
  'NotifySubscribers:subscribers.expressLinkAlertMessage':
    'Subscribers will be directed to this link instead of your active Redirect link',
  'NotifySubscribers:subscribers.expressLinkAlertTitle': 'You have an active Redirect',
  'NotifySubscribers:subscribers.inActiveAlertTitle': 'This link is currently inactive',
  'NotifySubscribers:subscribers.inActiveAlertMessage': 'Please activate this link in order to notify your subscribers',
  'NotifySubscribers:subscribers.clickedYourLinkSingle': '{{numberOfClicks}} has clicked your link.',
  'NotifySubscribers:subscribers.clickedYourLinkPlural': '{{numberOfClicks}} have clicked your link.',
  'NotifySubscribers:subscribers.undo': 'Undo',
  'NotifySubscribers:noSubscribers.subTitle': 'Share your subscribe link',
  'NotifySubscribers:noSubscribers.description':
    'Share this link to let your audience know they can subscribe to your Corvessa and keep up with your latest content.',
  'NotifySubscribers:enableSubTitle': 'No subscribers... yet!',
  'NotifySubscribers:enableDescription': 'Enable subscriptions in Settings to start building your audience.',
  'NotifySubscribers:enableButton': 'Enable Subscriptions',
  'NotifySubscribers:weeklyNotificationLimitErrorMessage': "Don't worry - it resets on {{date}}!",
  'NotifySubscribers:dailyNotificationLimitErrorMessage': "Don't worry - it resets within 24 hours!",
  'NotifySubscribers:notificationLimitErrorTitle': "You've reached your {{timePeriod}} limit",

  'NotificationLimits:title': 'Notification Limits',
  'NotificationLimits:description':
    'Notifying your subscribers thoughtfully and strategically builds trust in your notifications, making subscribers more likely to engage with them. Your daily limit will reset within 24 hours.',
  'NotificationLimits:doneButton': 'Done',

  'NotificationPreview:title': 'Notification Preview',
  'NotificationPreview:email': 'Email',
  'NotificationPreview:sms': 'SMS',
  'NotificationPreview:from': 'From: {{username}}',
  'NotificationPreview:subject': 'Subject: 🔔 New {{linkName}} 🔔',
  'NotificationPreview:message': '{{username}} added new content to their Corvessa:',
  'NotificationPreview:buttonPlaceholder': 'Your Link Title',

  'ShareScreens:shareYourCorvessa': 'Share Your Corvessa',
  'ShareScreens:shareOptions.addCorvessaToSocials': 'Add Corvessa to your socials',
  'ShareScreens:shareOptions.shareMyCorvessaTo': 'Share to...',
  'ShareScreens:shareOptions.myCorvessaQRCode': 'Share QR code',
  'ShareScreens:shareShopAlert.title': "Users will see your 'Links' tab first",
  'ShareScreens:shareShopAlert.message':
    "You can make your Shop the main tab in Shop Settings by toggling ‘Set Shop as main tab'.",
  'ShareScreens:shareShopAlert.button': 'Change main tab',
  'ShareScreens:shareLinkHeader': 'Share Link',
  'ShareScreens:shareSocialsHeader': 'Share on Socials',
  'ShareScreens:defaultMessage': 'Get more visitors by sharing your Corvessa everywhere.',
  'ShareScreens:copySucceed': 'Link copied',
  'ShareScreens:error': 'Oops! We couldn’t share that',
  'ShareScreens:copy': 'Copy',
  'ShareScreens:goToMySocials': 'Go to my {{value}}',
  'ShareScreens:addToSocials': 'Add to Socials',
  'ShareScreens:addToSocialsDescriptive':
    'Add your Corvessa URL to your social profiles so people can easily find you.',
  'ShareScreens:snapchat':
    'Add your Corvessa to your Snapchat Public Profile. Simply copy your Corvessa URL, go to <bold>My Public Profile</bold>, tap <bold>Edit</bold> then <bold>Corvessa or Website</bold> then <bold>Add Your Corvessa</bold> and paste your Corvessa URL into the <bold>Add Corvessa field.</bold>',
  'ShareScreens:instagram':
    'Add your Corvessa to your Instagram profile. Simply copy your Corvessa URL, go to <bold>Edit Profile</bold>, and paste it into the <bold>Website</bold> field.',
  'ShareScreens:facebookProfile':
    'Add your Corvessa to your Facebook profile. Simply copy your Corvessa URL, tap <bold>See Your About Info</bold> on your profile, under <bold>Contact info</bold>, tap <bold>Edit</bold> and <bold>Add website</bold>, paste your Corvessa URL into the <bold>Website address</bold> field, and tap Save.',
  'ShareScreens:tiktok':
    'Add your Corvessa to your TikTok profile. Simply copy your Corvessa URL, go to your TikTok profile, tap <bold>Edit profile</bold>, and paste your Corvessa URL into the <bold>Website</bold> field, then tap <bold>Save</bold>. (Note you may need to switch to a TikTok business account to activate this).',
  'ShareScreens:twitch':
    'Add your Corvessa to your Twitch channel. Simply copy your Corvessa URL, go to your Twitch channel, tap <bold>About</bold>, then tap <bold>Edit about & links</bold> settings, scroll down to Social Links, add Corvessa in the first text field, and paste your Corvessa URL into the second text field, then tap Add.',
  'ShareScreens:facebookPage':
    'Add your Corvessa to your Facebook page. Simply copy your Corvessa URL, go to the <bold>About</bold> page, scroll to <bold>Additional Contact Info</bold>, tap on <bold>Enter website</bold>, and paste your Corvessa URL into the <bold>Website</bold> field.',
  'ShareScreens:youtube':
    'Add your Corvessa to your YouTube channel. Simply copy your Corvessa URL, go to your YouTube channel, tap on <bold>Customize Channel</bold>, then tap on <bold>Basic info</bold>, and under Links, add a link title and paste your Corvessa <bold>URL</bold> into the URL field, then tap <bold>Publish</bold>.',
  'ShareScreens:linkedin':
    'Add your Corvessa to your LinkedIn profile. Simply copy your Corvessa URL, go your LinkedIn profile, tap on the pencil icon, scroll down to <bold>Contact info</bold>, paste your Corvessa URL into the <bold>Website URL</bold> field, then tap <bold>Apply</bold>.',
  'ShareScreens:pinterest':
    'Add your Corvessa to your Pinterest profile. Simply copy your Corvessa URL, go to your Pinterest settings, paste your Corvessa URL into the <bold>Website URL</bold> field, then tap <bold>Save</bold>.',
  'ShareScreens:x':
    'Add your Corvessa to your X profile. Simply copy your Corvessa URL, go to your profile, tap on <bold>Edit Profile</bold>, and paste your Corvessa URL into the <bold>Website</bold> field.',

  'ShareToScreen:title': 'Share to...',
  'ShareToScreen:subText': 'Share your Corvessa to all your connections so everyone knows about it.',
  'ShareToScreen:options.snapchat': 'Share on Snapchat',
  'ShareToScreen:options.facebook': 'Share on Facebook',
  'ShareToScreen:options.linkedin': 'Share on LinkedIn',
  'ShareToScreen:options.x': 'Share on X',
  'ShareToScreen:options.whatsapp': 'Share via WhatsApp',
  'ShareToScreen:options.messager': 'Share via Messenger',
  'ShareToScreen:options.more': 'More options',

  'ShareLinkScreens:shareLink.heading': 'Share link',
  'ShareLinkScreens:shareLink.visitorClicksLabel': 'When a visitor clicks the shared link',
  'ShareLinkScreens:shareLink.customizeLabel': 'Customize Link',
  'ShareLinkScreens:shareLink.customizeSubLabel': 'Modify the default short link to match your brand',
  'ShareLinkScreens:shareLink.notifyLabel': 'Notify Subscribers',
  'ShareLinkScreens:shareLink.shareButtonLabel': 'Share',
  'ShareLinkScreens:destination.heading': 'Destination',
  'ShareLinkScreens:destination.title': 'When a visitor clicks the shared link:',
  'ShareLinkScreens:destination.TO_PROFILE': 'Send visitors to your Corvessa and highlight {{title}}',
  'ShareLinkScreens:destination.DIRECT': 'Skip Corvessa and go directly to {{url}}',
  'ShareLinkScreens:destination.DIRECT_LOCKED': 'Skip Corvessa and the lock, and go directly to {{url}}',
  'ShareLinkScreens:destination.DIRECT_NO_URL': 'Skip Corvessa and go directly to URL',
  'ShareLinkScreens:destination.OTHER': 'Send visitors to {{url}}',
  'ShareLinkScreens:customize.heading': 'Customize link',
  'ShareLinkScreens:customize.saveButton': 'Save',
  'ShareLinkScreens:validation.requiredMessage': 'This field is required',
  'ShareLinkScreens:validation.tooLongMessage': 'New path must be shorter than {{length}} characters',
  'ShareLinkScreens:validation.helpMessage':
    'Enter a word or short phrase using letters, numbers, dashes (-) and underscores (_).',
  'ShareLinkScreens:validation.errorMessage': 'Something went wrong. Try again.',
  'ShareLinkScreens:validation.unavailableMessage': 'That path is unavailable. Try another one.',
  'ShareLinkScreens:validation.notOneOfMessage': 'The path must be different from the current one.',

  'QRCode:title': 'QR Code',
  'QRCode:saveToPhotosButton': 'Save to Photos',
  'QRCode:defaultMessage': 'This is your unique QR code. It sends people to your Corvessa when scanned.',
  'QRCode:permissionIOS':
    'To save your QR code, please go to your phone’s privacy settings and give Corvessa access to your photo library.',
  'QRCode:permissionAndroid':
    'To save your QR code, please go to your phone’s permissions settings and give Corvessa access to your photos, media and files.',
  'QRCode:successTips': 'QR code saved',
  'QRCode:errorTips': 'Failed to save the QR code',
  'QRCode:hideLogo': 'Hide the corvessa logo',
} as const;
