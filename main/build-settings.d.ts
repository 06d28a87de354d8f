/** What the build puts into the program for good. */
interface ImportMetaEnv {
  readonly VITE_PACKAGED?: string;
}

interface ImportMeta {
  readonly env: ImportMetaEnv;
}
