/** Loads the account with its organizations. One that fails is left out and does not hold up the others. */
export const ORGANIZATIONS_RESOLVE = { root: { organizations: { $each: { $onError: 'catch' } } } } as const;
