/*
 * Looks for a browser by testing candidate paths in order and taking the first that exists. If
 * none does, it prints instructions and ends the process, so callers need no check for a missing
 * result.
 */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const installPaths = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/** The path in BROWSER_PATH, or else that of an installed Chromium or Chrome. */
export function findBrowser() {
  const onPath = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  // A BROWSER_PATH that doesn't exist is passed over without a message, and the search goes on.
  const found = [process.env.BROWSER_PATH, ...onPath, ...installPaths].find((path) => path && existsSync(path));
  if (found) return found;
  console.error(`No browser found for the journeys. Install one, then run this again:
  Debian, Ubuntu:  sudo apt-get install chromium
  macOS:           brew install --cask chromium
  elsewhere:       install Chrome or Chromium, or name one: BROWSER_PATH=/path/to/chrome npm test`);
  process.exit(1);
}
