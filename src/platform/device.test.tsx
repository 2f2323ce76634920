import { platform } from './device';

/** Set per project in jest.config.js. */
declare const testedSystem: string;

// A .tsx file, so that both projects run it. If it fails, the component tests take one system's branches twice.
test('each jest project takes the branches of its own system', () => {
  expect(platform).toBe(testedSystem);
});
