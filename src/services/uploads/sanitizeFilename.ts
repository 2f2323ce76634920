/** Removes the characters that are unsafe in storage keys and URLs. */
export const sanitizeFilename = (name: string): string => name.replace(/[\\{}|%`"'~[\]#^<>]/g, '').replace(/^\/+/, '');
