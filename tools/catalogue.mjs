// `npm run catalogue`: the component catalogue in place of the app, for a browser or a phone.
import { prepare, startTool } from './prepare.mjs';

prepare();
startTool('expo', ['start', '--port', '8090', ...process.argv.slice(2)], { env: { EXPO_PUBLIC_CATALOGUE: 'true' } });
