/*
 * Answers GET /mail with a page of what the world's outbox holds at that moment, in the outbox's
 * own order. Each mail goes through one card template, which leaves out the link when the mail has
 * none.
 */
import type { Area } from '../../base/area.ts';
import { html } from '../../base/responses.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';
import { mailsOf, type Mail } from './outbox.ts';

/** One inbox page for all users. */
export const mail: Area = {
  routes: {
    'GET /mail': ({ world }) => {
      const mails = mailsOf(world);
      const hint = mails.length > 0 ? 'What the local service would have sent.' : 'Nothing has been sent yet.';
      return html(page('en', 'Mail', hint, markup`${mails.map(mailMarkup)}`));
    },
  },
};

const mailMarkup = ({ to, subject, text, link }: Mail) => markup`
  <article class="card">
    <p class="hint">To ${to}</p><strong>${subject}</strong><p>${text}</p>
    ${link ? markup`<a href="${link.url}">${link.title}</a>` : null}
  </article>`;
