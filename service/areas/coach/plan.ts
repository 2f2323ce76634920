import { pictureUrl } from '../pictures/area.ts';

type Facts = { origin: string; views: string; bestLink: string };

/** An answer with every kind of markup, also what the app must not run or load: HTML and a picture. */
export const planForTheWeek = ({ origin, views, bestLink }: Facts): string => `
## Your plan for this week

Your page had **${views} views** in the last four weeks. Let’s turn more of them into clicks:

1. **Monday:** move “${bestLink}” to the top and give it an animation
2. **Wednesday:** post about it, with your page’s address in your *bio*
3. **Sunday:** compare its clicks with last week’s

Keep in mind:

- One post, one link
- A picture on every link
- Titles that say what people get

![A page with its best link on top](${pictureUrl({ origin }, 'best-link-on-top', 'wide')})

There is more in [tips &amp; tricks for a busy page](${origin}/pages/corvessa.com/tips).

<details><summary>Why Monday?</summary> Most people plan their week then.</details>
`;
