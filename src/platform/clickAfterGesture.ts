/** No-op: on phones a gesture cancels the touch for the views under it. */
export function dropClickAfterGesture(): void {}
