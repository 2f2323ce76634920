/*
 * Links to help and settings pages, built once at module load from the shared settings, except for
 * one outside page.
 */
import { externalPage, helpCentre, sitePage } from '@/core/settings/externalPage';
import { supportLinks } from '@/core/settings/supportLinks';

export const ADMIN_SETTINGS_PAGE = sitePage('admin/settings');
export const PRIORITY_LINK = `${helpCentre}/priority-links`;
export const EXPRESS_LINK = supportLinks.EXPRESS_LINK;
export const SNAPCHAT_HELP_LINK = externalPage(
  'https://help.snapchat.com/hc/search?query=create%20a%20public%20profile',
);
