/** The local service's ready creators, by e-mail address. */
export const potter = 'maya@example.com';
export const musician = 'theo@example.com';
