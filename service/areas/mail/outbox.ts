import type { User } from '../../base/people.ts';
import { worldState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';

export type Mail = { to: string; subject: string; text: string; link?: { title: string; url: string }; at: string };

const sentMails = worldState((): Mail[] => []);

/** Every mail that the service has sent, newest first. Nothing is delivered: GET /mail shows them. */
export const mailsOf = (world: World): readonly Mail[] => sentMails(world);

export const sendMail = (world: World, to: User, mail: Omit<Mail, 'to' | 'at'>): void => {
  sentMails(world).unshift({ ...mail, to: to.email, at: world.clock.now().toISOString() });
};
