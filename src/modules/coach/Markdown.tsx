/*
 * Turns markdown into native views and texts. The parser's tokens go through Blocks, which drops
 * the ones with nothing to show, and Block picks a view for each remaining one. Lists and quotes
 * lead back to Blocks, so nesting is handled by recursion, while headings, paragraphs and table
 * cells hand their tokens to Inline and Span, which draw inside a Text. The depth of that
 * recursion is bounded by parseMarkdown, which returns a single text token for anything deeper.
 */
import type { Token, Tokens } from 'marked';
import { memo } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { Anchor } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { decodeEntities, parseMarkdown, textOf } from './markdownText';

/**
 * Renders a text from outside the app. Nothing in it runs or loads by itself: of HTML only the text shows, and a picture
 * is a link to it.
 */
export const Markdown = memo(function Markdown({ children }: { children: string }) {
  // The only prop is a string, which memo compares by value, so a parent that renders again
  // doesn't parse the same text again.
  return <Blocks tokens={parseMarkdown(children)} />;
});

/** The checkbox of a task is its list item's marker. */
const hiddenTypes = ['space', 'def', 'checkbox'];

/**
 * A rule and a table have neither text nor tokens of their own, so textOf falls back to their
 * source and they stay. HTML that holds just tags or a comment comes out empty and is dropped, as
 * an empty block would still add a gap.
 */
const isVisible = (token: Token) => !hiddenTypes.includes(token.type) && textOf(token).trim() !== '';

function Blocks({ tokens }: { tokens: readonly Token[] }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.blocks}>
      {tokens.filter(isVisible).map((token, index) => (
        <Block key={index} token={token} />
      ))}
    </View>
  );
}

function Block({ token }: { token: Tokens.Generic }) {
  const styles = useThemedStyleSheet(themedStyles);
  switch (token.type) {
    // Levels 1 and 2 share the large style, and the deeper ones get the smaller one.
    case 'heading':
      return (
        <Text selectable role="heading" style={token.depth > 2 ? styles.subheading : styles.heading}>
          <Inline tokens={token.tokens} />
        </Text>
      );
    // An ordered list counts on from its own start: with a start of 3, the item at index 1 gets
    // "4.". Screen readers skip a plain bullet, which says nothing, but get the numbers and
    // checkboxes. An item's content is a list of blocks again, which is how a list inside a list
    // is drawn.
    case 'list':
      return (
        <View role="list" style={styles.list}>
          {token.items.map((item: Tokens.ListItem, index: number) => (
            <View key={index} role="listitem" style={styles.item}>
              <Text aria-hidden={!token.ordered && !item.task} style={[styles.text, styles.marker]}>
                {markerOf(item, token.ordered ? Number(token.start) + index : undefined)}
              </Text>
              <View style={styles.itemText}>
                <Blocks tokens={item.tokens} />
              </View>
            </View>
          ))}
        </View>
      );
    case 'blockquote':
      return (
        <View style={styles.quote}>
          <Blocks tokens={token.tokens ?? []} />
        </View>
      );
    // The text is shown without decoding entities, because in code they are meant literally.
    case 'code':
      return (
        <Text selectable style={[styles.text, styles.code, styles.codeBlock]}>
          {token.text}
        </Text>
      );
    case 'hr':
      return <View style={styles.rule} />;
    // The header becomes the first row. Its cells still carry their header flag, which makes them
    // bold.
    case 'table':
      return <Table rows={[token.header, ...token.rows]} />;
    // Paragraphs have inline tokens. A block of HTML has none, and neither has the single token of
    // a text that nests too deep, so these show their own text.
    default:
      return (
        <Text selectable style={styles.text}>
          {token.tokens ? <Inline tokens={token.tokens} /> : textOf(token).trim()}
        </Text>
      );
  }
}

/**
 * A checkbox wins over a number, so a task in an ordered list shows no number. The number is
 * compared with undefined because a list may start at 0.
 */
function markerOf({ task, checked }: Tokens.ListItem, number?: number): string {
  if (task) return checked ? '☑' : '☐';
  return number === undefined ? '•' : `${number}.`;
}

/** Scrolls sideways if it is wider than its message. */
function Table({ rows }: { rows: readonly Tokens.TableCell[][] }) {
  const styles = useThemedStyleSheet(themedStyles);
  // The widths are fixed, so they have to grow with the font size that the user has set, or
  // enlarged text would wrap too early.
  const { fontScale } = useWindowDimensions();
  // Rows can't align their cells with each other, so each column gets a width that fits its longest text.
  const columnWidths = rows[0]?.map((_, column) => {
    // A row without a cell in this column counts as length 0.
    const length = Math.max(...rows.map((row) => row[column]?.text.length ?? 0));
    // Six characters take 6 * 8.5 = 51 plus the spacing. Sixteen would take 136 and are cut to
    // 130, so a longer text wraps in its cell. The limit applies before scaling: at a font scale
    // of 1.5 the widest column is 195.
    return Math.min(length * CHARACTER_WIDTH + Spacing.SM, MAX_COLUMN_WIDTH) * fontScale;
  });
  return (
    <ScrollView horizontal keyboardShouldPersistTaps="handled">
      <View>
        {rows.map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map(({ tokens, header, align }, column) => (
              <Text
                key={column}
                selectable
                style={[
                  styles.cell,
                  { width: columnWidths?.[column], textAlign: align ?? 'left' },
                  header && styles.strong,
                ]}
              >
                <Inline tokens={tokens} />
              </Text>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Both widths are for a font scale of 1. Table reads them only when it renders, after the module
 * has been evaluated, so they can stand below it.
 */
const CHARACTER_WIDTH = 8.5;
const MAX_COLUMN_WIDTH = 130;

/**
 * Returns the spans without a wrapper, so it has to stand inside a Text. Missing tokens render
 * nothing.
 */
const Inline = ({ tokens = [] }: { tokens?: readonly Token[] }) =>
  tokens.map((token, index) => <Span key={index} token={token} />);

function Span({ token }: { token: Token }) {
  const styles = useThemedStyleSheet(themedStyles);
  switch (token.type) {
    case 'strong':
    case 'em':
    case 'del':
      return (
        <Text style={styles[token.type]}>
          <Inline tokens={token.tokens} />
        </Text>
      );
    // Takes the token's text and not textOf, which would decode an entity: `&amp;` in code has to
    // stay "&amp;".
    case 'codespan':
      return <Text style={styles.code}>{token.text}</Text>;
    // The address may still contain named entities, so "?b=1&amp;c=2" is decoded to "?b=1&c=2"
    // before it opens. A link without a text shows its address, because textOf falls back to it.
    case 'link':
    case 'image':
      return (
        <Anchor style={styles.link} onPress={() => Linking.openURL(decodeEntities(token.href))}>
          {textOf(token)}
        </Anchor>
      );
    // A plain string is enough here, as the parent is a Text. Inline tags come out as an empty
    // string.
    default:
      return textOf(token);
  }
}

/**
 * The names strong, em and del have to match the parser's token types, because Span looks them up
 * by type.
 */
const themedStyles = ThemedStyleSheet.create({
  blocks: { gap: Spacing.SM },
  text: ThemedFonts.P1,
  heading: { ...ThemedFonts.H1, lineHeight: 26 },
  subheading: { ...ThemedFonts.SubH1, lineHeight: 24 },
  strong: { fontFamily: FontFamily.Bold },
  em: { fontStyle: 'italic' },
  del: { textDecorationLine: 'line-through' },
  link: { ...ThemedFonts.P1, color: ThemedColors.textHyperlink },
  code: { backgroundColor: ThemedColors.midGrey },
  codeBlock: { padding: Spacing.SM, borderRadius: BorderRadiuses.SM, overflow: 'hidden' },
  list: { gap: Spacing.XS },
  item: { flexDirection: 'row', gap: Spacing.SM },
  marker: { minWidth: 12, fontVariant: ['tabular-nums'] },
  itemText: { flex: 1 },
  quote: { paddingLeft: Spacing.SMD, borderLeftWidth: 3, borderLeftColor: ThemedColors.tertiary },
  rule: { height: 1, backgroundColor: ThemedColors.tertiary },
  row: {
    flexDirection: 'row',
    gap: Spacing.SM,
    paddingVertical: Spacing.XS,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.tertiary,
  },
  cell: ThemedFonts.P2,
});
