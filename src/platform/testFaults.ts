import { requireOptionalNativeModule } from 'expo';

type FaultKind = 'native' | 'script';

/** Implemented in `modules/test-faults`. */
type NativeModule = { crash: (message: string) => void; hang: (milliseconds: number) => void };

/** A browser runs everything on the script's thread. */
const mainThread = (kind: FaultKind) =>
  kind === 'native' ? requireOptionalNativeModule<NativeModule>('TestFaults') : null;

/** Crashes the app's main or script thread, to see whether monitoring reports it. */
export function crash(kind: FaultKind = 'native', message = 'Test crash'): void {
  const native = mainThread(kind);
  if (native) return native.crash(message);
  // In a timer, where no caller can catch it.
  setTimeout(() => {
    throw new Error(message);
  });
}

/** Blocks the main or script thread, to see whether monitoring reports a frozen app. */
export function hang(kind: FaultKind = 'native', milliseconds = 1000): void {
  const native = mainThread(kind);
  if (native) return native.hang(milliseconds);
  const end = Date.now() + milliseconds;
  while (Date.now() < end) continue;
}
