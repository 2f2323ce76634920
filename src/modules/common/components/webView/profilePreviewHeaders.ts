/** With them the service shows a creator's page as it is, without what stands between visitors and the page. */
export const profilePreviewHeaders = { 'enable-preview-mode': 'true', 'disable-email-verification': 'true' };
