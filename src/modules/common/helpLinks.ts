import { helpCentre, publicSite } from '@/core/settings/publicSite';
import { supportLinks } from '@/core/settings/supportLinks';

export const ADMIN_SETTINGS_PAGE = `${publicSite}/admin/settings`;
export const PRIORITY_LINK = `${helpCentre}/priority-links`;
export const EXPRESS_LINK = supportLinks.EXPRESS_LINK;
export const SNAPCHAT_HELP_LINK = 'https://help.snapchat.com/hc/search?query=create%20a%20public%20profile';
