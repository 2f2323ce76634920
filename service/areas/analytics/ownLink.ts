import type { Call } from '../../base/call.ts';
import { notFound } from '../../base/refusal.ts';
import { countedLinks, type CountedLink } from '../links/counted.ts';

export function ownLink(call: Call, id: number, account = call.account): CountedLink {
  const link = countedLinks(call, account).find((known) => known.id === id);
  if (!link) throw notFound('Link');
  return link;
}
