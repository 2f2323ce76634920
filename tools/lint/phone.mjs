// Mistakes that work in a browser and in jest, and fail on a phone.

/** The Babel plugin turns the callbacks of these into worklets, unless a gesture sets `runOnJS`. */
const WORKLET_APIS =
  /^(useAnimated(Style|Props|Reaction|ScrollHandler)|useDerivedValue|useFrameCallback|use\w+Gesture|with(Timing|Spring|Decay|Repeat)|scheduleOnUI|runOnUI)$/;
/** Lint sees one file at a time, so shared worklets are recognised by the name of their module. */
const WORKLET_MODULES = /^react-native-reanimated$|[wW]orklets$/;
/** The only export of gesture-handler whose methods are worklets. */
const isGestureStateManager = (specifier, source) =>
  source === 'react-native-gesture-handler' && specifier.imported?.name === 'GestureStateManager';

const hasWorkletDirective = (node) => node?.body?.body?.[0]?.directive === 'worklet';
const runsOnJS = (config) =>
  config.properties.some(({ key, value }) => key?.name === 'runOnJS' && value.value === true);

/** Whether the expression is an argument of a worklet API, directly or as a callback in its config object. */
function isPassedToWorkletApi(node) {
  const config = node.parent.type === 'Property' ? node.parent.parent : undefined;
  if (config && runsOnJS(config)) return false;
  const call = (config ?? node).parent;
  return call.type === 'CallExpression' && WORKLET_APIS.test(call.callee.name ?? '');
}

function isWorkletDefinition({ type, node, parent }) {
  if (type === 'ImportBinding') {
    return WORKLET_MODULES.test(parent.source.value) || isGestureStateManager(node, parent.source.value);
  }
  const value = node.init ?? node;
  return hasWorkletDirective(value.callee?.name === 'useCallback' ? value.arguments[0] : value);
}

/** Matches `name()` and `Imported.name()`, but not the methods of a local value, such as a shared value's `get`. */
function isCalled(identifier, definition) {
  const isNamespace = definition.type === 'ImportBinding' && identifier.parent.object === identifier;
  const callee = isNamespace ? identifier.parent : identifier;
  return callee.parent.type === 'CallExpression' && callee.parent.callee === callee;
}

const worklets = {
  create: (context) => ({
    ':function'(node) {
      if (!hasWorkletDirective(node) && !isPassedToWorkletApi(node)) return;
      for (const { identifier, resolved } of context.sourceCode.getScope(node).through) {
        const definition = resolved?.defs[0];
        if (!definition || !isCalled(identifier, definition) || isWorkletDefinition(definition)) continue;
        context.report({
          node: identifier,
          message: `Calling ${identifier.name} on the UI thread crashes. Use scheduleOnRN, or make it a worklet (in a "…worklets.ts" file if it is shared).`,
        });
      }
    },
  }),
};

const LENGTH_STYLES =
  /^(top|left|right|bottom|start|end|inset|flexBasis|fontSize|letterSpacing|translate[XY]|(margin|padding)\w*|\w*([wW]idth|[hH]eight|[gG]ap|Radius))$/;
const CSS_LENGTHS = /\d(px|r?em|[sdl]?v[wh]|ch)$|^(calc|min|max|clamp|var|env)\(|-content$/;

/** The strings that a style value can be. A template's placeholders count as numbers. */
function stringsOf(node) {
  if (node.type === 'ConditionalExpression') return [node.consequent, node.alternate].flatMap(stringsOf);
  if (node.type === 'TemplateLiteral') return [node.quasis.map(({ value }) => value.raw).join('0')];
  return typeof node.value === 'string' ? [node.value] : [];
}

const lengths = {
  create: (context) => ({
    Property(node) {
      if (LENGTH_STYLES.test(node.key.name ?? '') && stringsOf(node.value).some((text) => CSS_LENGTHS.test(text)))
        context.report({ node, message: 'Only browsers support this length. Use a number or a percentage.' });
    },
  }),
};

function findVariable(scope, name) {
  return scope && (scope.set.get(name) ?? findVariable(scope.upper, name));
}

/** The expression itself or, for a variable, its type annotation or initial value. */
function declarationOf(node, sourceCode) {
  if (node.type !== 'Identifier') return node;
  const definition = findVariable(sourceCode.getScope(node), node.name)?.defs[0];
  return definition?.name.typeAnnotation ?? definition?.node.init ?? node;
}

/** Plugins get no type information, so the call is allowed only on what is visibly a date format. */
const formatToParts = {
  create: (context) => ({
    MemberExpression(node) {
      if (node.property.name !== 'formatToParts') return;
      const declaration = context.sourceCode.getText(declarationOf(node.object, context.sourceCode));
      if (/^(new |: )Intl\.DateTimeFormat\b/.test(declaration)) return;
      context.report({
        node,
        message: "A NumberFormat's formatToParts crashes on iOS. For dates, annotate this as Intl.DateTimeFormat.",
      });
    },
  }),
};

export default { meta: { name: 'phone' }, rules: { worklets, lengths, 'format-to-parts': formatToParts } };
