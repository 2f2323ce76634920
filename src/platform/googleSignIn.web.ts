import type { GoogleSignIn } from './googleSignIn.types';
import { simulationOf } from './simulation.web';

/** A dialog stands in for Google's own page. `?google=failed` in the URL simulates a failure. */
export const googleSignIn: GoogleSignIn = {
  async requestCode() {
    if (simulationOf('google') === 'failed') return { status: 'failed' };
    const isGranted = window.confirm('Google asks on a phone: may Corvessa see and edit your spreadsheets?');
    return isGranted ? { status: 'granted', code: 'browser' } : { status: 'cancelled' };
  },
};
