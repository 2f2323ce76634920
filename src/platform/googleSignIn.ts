import { GoogleSignin } from '@react-native-google-signin/google-signin';
import type { GoogleSignIn } from './googleSignIn.types';
import { withSystemUi } from './systemUi';

export const googleSignIn: GoogleSignIn = {
  async requestCode(request) {
    try {
      GoogleSignin.configure({
        ...request,
        offlineAccess: true,
        // Otherwise Android's codes give the service lasting access only at the account's very first sign-in.
        forceCodeForRefreshToken: true,
      });
      const { type, data } = await withSystemUi(() => GoogleSignin.signIn());
      if (type === 'cancelled') return { status: 'cancelled' };
      // Otherwise Android takes the same account the next time, without asking.
      await GoogleSignin.signOut();
      return data.serverAuthCode ? { status: 'granted', code: data.serverAuthCode } : { status: 'failed' };
    } catch {
      return { status: 'failed' };
    }
  },
};
