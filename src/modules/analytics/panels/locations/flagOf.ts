const firstRegionalIndicator = 0x1f1e6;

/** The flag emoji of a country: its two-letter code in regional indicator symbols. */
export const flagOf = (countryCode: string | null): string | undefined =>
  countryCode !== null && /^[A-Z]{2}$/.test(countryCode)
    ? countryCode.replaceAll(/./g, (letter) =>
        String.fromCodePoint(firstRegionalIndicator + letter.charCodeAt(0) - 'A'.charCodeAt(0)),
      )
    : undefined;
