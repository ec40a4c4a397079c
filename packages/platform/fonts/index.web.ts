import italic from '@fontsource/source-sans-pro/files/source-sans-pro-latin-400-italic.woff2'
import regular from '@fontsource/source-sans-pro/files/source-sans-pro-latin-400-normal.woff2'
import semibold from '@fontsource/source-sans-pro/files/source-sans-pro-latin-600-normal.woff2'
import bold from '@fontsource/source-sans-pro/files/source-sans-pro-latin-700-normal.woff2'

const PATIENCE_MS = 1000

const face = (address: string, descriptors: FontFaceDescriptors) => {
  const added = new FontFace('Source Sans Pro', `url(${address}) format("woff2")`, descriptors)
  document.fonts.add(added)
  return added
}

/**
 * Resolves when texts can be drawn in their own font, so that none changes its look while someone reads. On a slow line
 * it resolves without the font, which then comes later.
 */
export const loadFonts = async (): Promise<void> => {
  // Few texts are italic; the browser gets that cut when one is drawn.
  face(italic, { style: 'italic', weight: '400' })
  const cuts = [
    face(regular, { weight: '400' }),
    face(semibold, { weight: '600' }),
    face(bold, { weight: '700' }),
  ]
  const loaded = Promise.allSettled(cuts.map(cut => cut.load()))
  await Promise.race([loaded, new Promise(resolve => setTimeout(resolve, PATIENCE_MS))])
}
