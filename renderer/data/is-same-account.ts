interface MaybeLoadedAccount {
  readonly $isLoaded: boolean;
  readonly $jazz: { readonly id: string };
}

/** Edits give the account a new object; most hooks care for another account only. */
export const isSameAccount = <Account extends MaybeLoadedAccount>(a: Account, b: Account): boolean =>
  a.$jazz.id === b.$jazz.id && a.$isLoaded === b.$isLoaded;
