const urlWithQuery = /\b((?:[a-z][a-z\d+.-]*:\/\/|mailto:)[^\s?#]*)[?#]\S*/gi;

/** The body of an event's request. The URLs in it lose their queries, which can hold tokens and what a creator typed. */
export const eventBody = (event: object): string =>
  JSON.stringify(event, (_name, value: unknown) =>
    typeof value === 'string' ? value.replace(urlWithQuery, '$1') : value,
  );
