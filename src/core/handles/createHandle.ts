/**
 * Something that an upper layer offers while it is mounted, for code that may not import it. The one offered last
 * serves, and the former one takes over after it.
 */
export function createHandle<Offer>() {
  const offers: Offer[] = [];
  return {
    current: (): Offer | undefined => offers.at(-1),
    /** Gives the function that takes the offer back. */
    register: (offer: Offer): (() => void) => {
      offers.push(offer);
      return () => {
        const index = offers.indexOf(offer);
        if (index >= 0) offers.splice(index, 1);
      };
    },
  };
}
