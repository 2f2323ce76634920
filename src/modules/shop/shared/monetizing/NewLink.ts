/** A link that was just added, to a domain whose links can earn commission. */
export type NewLink = { linkId: number; url: string };
