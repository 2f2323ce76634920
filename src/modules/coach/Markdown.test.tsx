/*
 * Renders markdown samples and compares the text that shows, checks which addresses a press opens,
 * and checks the plain text used for announcements. The rendering cases cover the parser and the
 * components together, since they pass through both.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from '@/services/Linking';
import { Markdown } from './Markdown';
import { plainText } from './markdownText';

// Each row holds a title, the markdown and the text expected on the screen. Blocks and list
// markers follow each other without a separator in the expected text, so a list reads
// "3.a4.b•c☑d".
test.each([
  ['entities', 'Tom &amp; Jerry &lt;3 it&#8217;s &unknown;', 'Tom & Jerry <3 it’s &unknown;'],
  ['a code span as it is', 'Add `&amp;`', 'Add &amp;'],
  ['marks inside a heading', '## Your **plan**', 'Your plan'],
  ['lists of both kinds, one inside the other', '3. a\n4. b\n   - c\n- [x] d', '3.a4.b•c☑d'],
  ['a table', '| Day | Views |\n|--|--|\n| Monday | 7 |', 'DayViewsMonday7'],
  [
    'HTML without its tags',
    '<div onclick="x()">One<br>two</div>\n\nand <b>three</b><!-- four -->',
    'One\ntwoand three',
  ],
  ['markup that nests too deep as it is', `${'> '.repeat(5000)}**end**`, `${'> '.repeat(5000)}**end**`],
  ['a link without a text', '[](https://example.com)', 'https://example.com'],
])('renders %s', async (_, markdown, text) => {
  await render(<Markdown>{markdown}</Markdown>);
  expect(screen.root).toHaveTextContent(text);
});

test('links and pictures are opened by a press, and load nothing before', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockImplementation(() => undefined);
  await render(<Markdown>{'[Tips](https://a.example/?b=1&amp;c=2) ![A chart](https://a.example/chart.png)'}</Markdown>);
  expect(screen.container.queryAll(({ type }) => /image/i.test(type))).toEqual([]);
  // The presses are awaited one by one, so the recorded calls keep the order of the links.
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
  expect(openURL.mock.calls).toEqual([['https://a.example/?b=1&c=2'], ['https://a.example/chart.png']]);
});

test('an announcement has no markup', () => {
  // List numbers and bullets are missing here because the component draws them and textOf doesn't.
  expect(plainText('## Plan\n\n1. **Post** it\n   - Now\n2. [Wait](https://a.example)')).toBe(
    'Plan\n\nPost it\nNow\nWait',
  );
});
