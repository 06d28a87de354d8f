/** What the build puts into the program for good. */
interface ImportMeta {
  readonly env: { readonly VITE_PACKAGED?: string };
}
