export type GoogleAccessRequest = {
  /** The service's client, which can redeem the code. */
  webClientId: string | undefined;
  iosClientId: string | undefined;
  scopes: string[];
};

export type GoogleSignIn = {
  /** Lets the user grant access to one of their Google accounts. The code is for the service. Never rejects. */
  requestCode: (
    request: GoogleAccessRequest,
  ) => Promise<{ status: 'granted'; code: string } | { status: 'cancelled' | 'failed' }>;
};
