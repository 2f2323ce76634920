/** The file name without what is unsafe in storage keys and addresses. */
export const sanitizeFilename = (name: string): string => name.replace(/[\\{}|%`"'~[\]#^<>]/g, '').replace(/^\/+/, '');
