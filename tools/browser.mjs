import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const elsewhere = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/** The browser that runs the journeys: the one that BROWSER_PATH names, or one that is installed. */
export function findBrowser() {
  const onPath = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  const found = [process.env.BROWSER_PATH, ...onPath, ...elsewhere].find((path) => path && existsSync(path));
  if (found) return found;
  console.error(`No browser found for the journeys. Install one, then run this again:
  Debian, Ubuntu:  sudo apt-get install chromium
  macOS:           brew install --cask chromium
  elsewhere:       install Chrome or Chromium, or name one: BROWSER_PATH=/path/to/chrome npm test`);
  process.exit(1);
}
