/**
 * Fails a test in which a view around a gesture or a text field is flattened or unflattened.
 *
 * On phones, React Native mounts the children of a layout-only view directly in its parent. When a prop such as
 * `opacity` or `pointerEvents` changes that, it removes the children from the window and inserts them again, which
 * cancels their gestures and dismisses their keyboard. Browsers don't flatten views, so no journey can catch this.
 */
import { Platform, StyleSheet, View, type ViewProps } from 'react-native';

/** The props behind `ViewEvents` in React Native's view/primitives.h. */
const touchHandler = /^on(Touch|Pointer|Click|Responder|(Start|Move)ShouldSetResponder)/;

/** Mirrors `formsStackingContext` in React Native's ViewShadowNode.cpp, except for `display`, which always detaches. */
function keepsItsChildren(props: ViewProps): boolean {
  const style = StyleSheet.flatten(props.style) ?? {};
  const pointerEvents = style.pointerEvents ?? props.pointerEvents;
  return [
    props.collapsable === false,
    pointerEvents === 'none' || pointerEvents === 'box-only',
    props.id ?? props.nativeID,
    props.accessible,
    props['aria-hidden'] ?? props.accessibilityElementsHidden,
    props.accessibilityViewIsModal,
    (props.importantForAccessibility ?? 'auto') !== 'auto',
    props.removeClippedSubviews,
    Object.entries(props).some(([name, handler]) => touchHandler.test(name) && Boolean(handler)),
    (style.opacity ?? 1) !== 1,
    style.transform?.length,
    style.zIndex !== undefined && style.position !== 'static',
    (style.overflow ?? 'visible') !== 'visible',
    (style.shadowColor ?? 'transparent') !== 'transparent',
    (style.cursor ?? 'auto') !== 'auto',
    style.filter?.length,
    (style.mixBlendMode ?? 'normal') !== 'normal',
    style.isolation === 'isolate',
    Platform.OS === 'android' && style.elevation,
  ].some(Boolean);
}

/** The part of React's internal tree that is read here. */
type Fiber = {
  type: string | { displayName?: string; name?: string } | null;
  child: Fiber | null;
  sibling: Fiber | null;
  _debugOwner?: Fiber | null;
};

const nameOf = (fiber?: Fiber | null) =>
  (typeof fiber?.type === 'string' ? fiber.type : (fiber?.type?.displayName ?? fiber?.type?.name)) ?? 'a component';

/** `NativeDetector` is inside gesture-handler's own buttons and scroll views. */
const interruptible = /^(TextInput|NativeDetector|\w*GestureDetector)$/;

function findInterruptible(first: Fiber | null): string | undefined {
  for (let fiber = first; fiber; fiber = fiber.sibling) {
    const found = interruptible.test(nameOf(fiber)) ? nameOf(fiber) : findInterruptible(fiber.child);
    if (found) return found;
  }
  return undefined;
}

const harmlessOwners = new Set([
  // FlashList reveals its rows once it has measured them, before anybody can touch one.
  'ViewHolderCollection',
]);

const faults = new Set<string>();

/** Returns the faults found since the last call. */
export function takeFlatteningFaults(): string[] {
  const found = [...faults];
  faults.clear();
  return found;
}

// The jest preset replaces `View` with a class component.
Object.assign(View.prototype, {
  componentDidUpdate(this: { props: ViewProps; _reactInternals: Fiber }, previousProps: ViewProps) {
    if (keepsItsChildren(previousProps) === keepsItsChildren(this.props)) return;
    const owner = nameOf(this._reactInternals._debugOwner);
    const victim = findInterruptible(this._reactInternals.child);
    if (victim && !harmlessOwners.has(owner)) {
      faults.add(`A View in ${owner} would detach its ${victim} on a phone. Give it collapsable={false}.`);
    }
  },
});

afterEach(() => {
  const found = takeFlatteningFaults();
  if (found.length > 0) throw new Error(found.join('\n'));
});
