/**
 * Types the import of a `.woff2` file as a string, which `loadFonts` puts into the `url()` of a
 * font face.
 */
declare module '*.woff2' {
  const address: string
  export default address
}
