/** Request headers that make the server return a creator's page without the gates that visitors see first. */
export const profilePreviewHeaders = { 'enable-preview-mode': 'true', 'disable-email-verification': 'true' };
