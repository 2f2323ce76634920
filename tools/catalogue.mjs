/** Starts the component catalogue in place of the app, for a browser or a phone. */
import { spawn } from 'node:child_process';

const settings = {
  EXPO_PUBLIC_CATALOGUE: 'true',
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  STORYBOOK_DISABLE_TELEMETRY: '1',
};

spawn('npx', ['expo', 'start', '--port', '8090', ...process.argv.slice(2)], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: { ...process.env, ...settings },
});
