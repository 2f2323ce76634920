/**
 * Finds texts that have no room on a phone, by React Native's own layout engine.
 *
 * A box that is as wide as its content counts a child with `flex: 1` as 0 wide. Browsers measure the child instead, so
 * no journey can catch this. Give the child `flexShrink: 1`, with `flexGrow: 1` where it should fill the box.
 */
import { screen } from '@testing-library/react-native/pure';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { JsonElement, JsonNode } from 'test-renderer';
import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  loadYoga,
  type Config,
  type Node,
  type Yoga,
} from 'yoga-layout/load';

const smallPhone = { width: 320, height: 568 };

type Length = number | `${number}%`;

/**
 * The keys are the middle or end of style names. The empty one stands for the shorthands `margin`,
 * `padding` and `borderWidth`.
 */
const edges = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Left: Edge.Left,
  Start: Edge.Start,
  End: Edge.End,
};

/**
 * Setters for styles whose value is a number or a percentage. Those wrapped in `Number` take no
 * percentage.
 */
const lengths: Record<string, (node: Node, length: Length) => void> = {
  flex: (node, length) => node.setFlex(Number(length)),
  flexGrow: (node, length) => node.setFlexGrow(Number(length)),
  flexShrink: (node, length) => node.setFlexShrink(Number(length)),
  flexBasis: (node, length) => node.setFlexBasis(length),
  width: (node, length) => node.setWidth(length),
  height: (node, length) => node.setHeight(length),
  minWidth: (node, length) => node.setMinWidth(length),
  minHeight: (node, length) => node.setMinHeight(length),
  maxWidth: (node, length) => node.setMaxWidth(length),
  maxHeight: (node, length) => node.setMaxHeight(length),
  aspectRatio: (node, length) => node.setAspectRatio(Number(length)),
  gap: (node, length) => node.setGap(Gutter.All, length),
  rowGap: (node, length) => node.setGap(Gutter.Row, length),
  columnGap: (node, length) => node.setGap(Gutter.Column, length),
  inset: (node, length) => node.setPosition(Edge.All, length),
};
// 'Top' adds `marginTop`, `paddingTop`, `borderTopWidth` and `top`.
for (const [name, edge] of Object.entries(edges)) {
  lengths[`margin${name}`] = (node, length) => node.setMargin(edge, length);
  lengths[`padding${name}`] = (node, length) => node.setPadding(edge, length);
  lengths[`border${name}Width`] = (node, length) => node.setBorder(edge, Number(length));
  // The empty name has no position style of its own; `inset` above covers all edges.
  if (name) lengths[name.toLowerCase()] = (node, length) => node.setPosition(edge, length);
}

/**
 * Setters for styles whose value is a word. The word must already be an enum key: 'row-reverse'
 * arrives as `RowReverse`.
 */
const keywords: Record<string, (node: Node, keyword: string) => void> = {
  flexDirection: (node, keyword) => node.setFlexDirection(FlexDirection[keyword as keyof typeof FlexDirection]),
  flexWrap: (node, keyword) => node.setFlexWrap(Wrap[keyword as keyof typeof Wrap]),
  justifyContent: (node, keyword) => node.setJustifyContent(Justify[keyword as keyof typeof Justify]),
  alignItems: (node, keyword) => node.setAlignItems(Align[keyword as keyof typeof Align]),
  alignSelf: (node, keyword) => node.setAlignSelf(Align[keyword as keyof typeof Align]),
  position: (node, keyword) => node.setPositionType(PositionType[keyword as keyof typeof PositionType]),
  display: (node, keyword) => node.setDisplay(Display[keyword as keyof typeof Display]),
  overflow: (node, keyword) => node.setOverflow(Overflow[keyword as keyof typeof Overflow]),
};

/** The engine's enums call 'space-between' `SpaceBetween`. */
const toEnumKey = (keyword: string) => keyword.replace(/(^|-)(.)/g, (_match, _dash, letter) => letter.toUpperCase());

/**
 * Expects a flattened style. A name without a setter, such as a colour, is skipped, so a layout
 * style counts only once it is listed in `lengths` or `keywords`.
 */
function applyStyle(node: Node, style: ViewStyle): void {
  for (const [name, value] of Object.entries(style)) {
    // 12 and '50%' are lengths. 'auto' is not, so a width of 'auto' finds no setter among the
    // keywords and the node keeps its default.
    if (typeof value === 'number' || /^[\d.-]+%$/.test(String(value))) lengths[name]?.(node, value as Length);
    else if (typeof value === 'string') keywords[name]?.(node, toEnumKey(value));
  }
}

const directionOf = (isHorizontal?: boolean): ViewStyle => ({ flexDirection: isHorizontal ? 'row' : 'column' });

/**
 * Loading is asynchronous, so it happens once before the tests, and `textsWithoutRoom` can stay
 * synchronous. Import this module at the top level of a test file, where the hook can register.
 */
let yoga: Yoga;
beforeAll(async () => {
  yoga = await loadYoga();
});

/** Styles and sizes of native components that their Jest mocks leave out. */
const nativeStyles: Record<string, (props: JsonElement['props']) => ViewStyle> = {
  KeyboardProvider: () => ({ flex: 1 }),
  // With `overflow: 'scroll'` the engine lets the content grow past the view along its scrolling
  // direction instead of fitting it in.
  RCTScrollView: ({ horizontal }) => ({ ...directionOf(horizontal), flexGrow: 1, flexShrink: 1, overflow: 'scroll' }),
  RCTSwitch: () => ({ width: 51, height: 31 }),
  AndroidSwitch: () => ({ width: 46, height: 27 }),
};

/**
 * Joins the strings of nested texts, since a text inside a text is laid out as part of the outer
 * one.
 */
const textOf = (node: JsonNode): string => (typeof node === 'string' ? node : node.children.map(textOf).join(''));

/** Roughly as large as in the phone's fonts: only whether it has room counts. */
function setText(node: Node, text: string, { fontSize = 14, lineHeight = fontSize * 1.2 }: TextStyle): void {
  // 'Scheduled' at size 14 is 9 × 14 × 0.55 = 69.3 wide and, on one line, 16.8 high.
  const width = text.length * fontSize * 0.55;
  // The engine calls this during layout. Without a width limit the text takes one line. With 50
  // available, 69.3 needs two lines and becomes 50 wide and 33.6 high. The minimum of 1 avoids a
  // division by zero when nothing is available.
  node.setMeasureFunc((available, mode) => {
    const lines = mode === MeasureMode.Undefined ? 1 : Math.ceil(width / Math.max(available, 1));
    return { width: lines > 1 ? available : width, height: lines * lineHeight };
  });
}

type Box = { node: Node; text: string; children: Box[] };

/**
 * Builds an engine node for the element and, recursively, for its children. The `Box` beside it
 * keeps the text, which the node can't hold. The nodes belong to the tree of the root, whose
 * caller frees them.
 */
function toBox(config: Config, { type, props, children }: JsonElement, contentStyle?: ViewStyle): Box {
  const node = yoga.Node.create(config);
  const style: TextStyle =
    StyleSheet.flatten([nativeStyles[type]?.(props), contentStyle, props.style, props.jestAnimatedStyle?.value]) ?? {};
  // Later styles in the list win: defaults, then the scroll view's content style, the element's
  // own style and its animated one.
  applyStyle(node, style);
  // Texts and fields are leaves, because the engine allows no children on a node with a measure
  // function.
  if (type === 'Text' || type === 'TextInput') {
    const text = type === 'Text' ? children.map(textOf).join('') : String(props.value || props.placeholder || '');
    setText(node, text, style);
    // A text of spaces alone becomes empty and is never reported, as is a field with neither value
    // nor placeholder.
    return { node, text: text.trim(), children: [] };
  }
  const elements = children.filter((child) => typeof child !== 'string');
  const boxes = elements.map((child, index) => {
    // A refresh control comes before the content.
    const isContent = type === 'RCTScrollView' && index === elements.length - 1;
    // `contentContainerStyle` is a prop of the scroll view, so it is handed down to the last child
    // here.
    return toBox(
      config,
      child,
      isContent ? { ...directionOf(props.horizontal), ...StyleSheet.flatten(props.contentContainerStyle) } : undefined,
    );
  });
  boxes.forEach((box, index) => node.insertChild(box.node, index));
  return { node, text: '', children: boxes };
}

/**
 * Walks the boxes after layout and passes down whether the parent had no room. A box with a text
 * has no children, so its text ends the walk.
 */
function squeezedTexts({ node, text, children }: Box, isParentSqueezed = false): string[] {
  const display = node.getDisplay();
  // Hidden boxes are 0 by 0 on purpose, so their whole subtree is left out.
  if (display === Display.None) return [];
  const { width, height } = node.getComputedLayout();
  // A size below 1 is no room. A box with `display: contents` has no size of its own and only
  // inherits the verdict. Children of a squeezed box count too, even if they overflow it, except
  // absolutely positioned ones, which are judged by their own size.
  const isSqueezed =
    (display !== Display.Contents && (width < 1 || height < 1)) ||
    (isParentSqueezed && node.getPositionType() !== PositionType.Absolute);
  return isSqueezed && text ? [text] : children.flatMap((child) => squeezedTexts(child, isSqueezed));
}

/** Returns the rendered texts and fields that would have no width or no height on a small phone. */
export function textsWithoutRoom(): string[] {
  // A detached or empty screen gives an empty list.
  const rendered = screen.isDetached || !screen.root ? null : screen.toJSON();
  if (!rendered) return [];
  const config = yoga.Config.create();
  // Turns on the engine's compatibility with its older, non-standard layout behaviour.
  config.setErrata(Errata.All);
  const root = toBox(config, rendered, { flex: 1 });
  root.node.calculateLayout(smallPhone.width, smallPhone.height, Direction.LTR);
  // Sizes must be read before the nodes are freed. The set reports a text that occurs twice only
  // once.
  const texts = new Set(squeezedTexts(root));
  // The engine's memory is not garbage collected. The nodes go first, since they were created with
  // the config.
  root.node.freeRecursive();
  config.free();
  return [...texts];
}
