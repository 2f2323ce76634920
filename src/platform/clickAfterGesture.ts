/** On phones a gesture takes the touch from whatever lies under it. */
export function dropClickAfterGesture(): void {}
