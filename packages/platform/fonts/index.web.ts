import italic from '@fontsource/source-sans-pro/files/source-sans-pro-latin-400-italic.woff2'
import regular from '@fontsource/source-sans-pro/files/source-sans-pro-latin-400-normal.woff2'
import semibold from '@fontsource/source-sans-pro/files/source-sans-pro-latin-600-normal.woff2'
import bold from '@fontsource/source-sans-pro/files/source-sans-pro-latin-700-normal.woff2'

const TIMEOUT_MS = 1000

const addFontFace = (address: string, descriptors: FontFaceDescriptors) => {
  const fontFace = new FontFace('Source Sans Pro', `url(${address}) format("woff2")`, descriptors)
  document.fonts.add(fontFace)
  return fontFace
}

/**
 * Resolves when the fonts are loaded, for whoever waits until then. On a slow connection it resolves after a timeout, and the
 * fonts are applied once they are loaded.
 */
export const loadFonts = async (): Promise<void> => {
  // Few texts are italic, so the browser loads this font only when it is needed.
  addFontFace(italic, { style: 'italic', weight: '400' })
  const fontFaces = [
    addFontFace(regular, { weight: '400' }),
    addFontFace(semibold, { weight: '600' }),
    addFontFace(bold, { weight: '700' }),
  ]
  const loaded = Promise.allSettled(fontFaces.map(fontFace => fontFace.load()))
  await Promise.race([loaded, new Promise(resolve => setTimeout(resolve, TIMEOUT_MS))])
}
