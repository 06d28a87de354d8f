/** Files that the bundler writes into the script as a data address. */
declare module '*?inline' {
  const address: string;
  export default address;
}
