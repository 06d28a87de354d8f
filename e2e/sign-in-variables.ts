interface Credentials {
  readonly accountID: string;
  readonly accountSecret: string;
}

/** Variables with which the program starts signed in, at a sync server of the test. */
export const signInVariables = (syncServer: string, { accountID, accountSecret }: Credentials) => ({
  QUILLKITE_SYNC_SERVER_URL: syncServer,
  QUILLKITE_DEV_ACCOUNT_ID: accountID,
  QUILLKITE_DEV_ACCOUNT_SECRET: accountSecret,
});
