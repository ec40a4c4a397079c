/*
 * Rewrites a PNG so that each pixel is one byte pointing into a palette. The browser page decodes
 * the picture, and Node then counts the colours, picks the palette and writes the new file chunk
 * by chunk. Palette and opacities share one order, so a single index serves both.
 */
import { crc32, deflateSync } from 'node:zlib'
import type { Page } from 'playwright-core'

/**
 * May not exceed 256, because a place in the palette is stored in one byte.
 */
const MOST_COLOURS = 64

const readPixels = async (page: Page, png: Buffer) => {
  const { width, height, pixels } = await page.evaluate(
    async address => {
      const picture = await createImageBitmap(await (await fetch(address)).blob())
      const context = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!
      context.drawImage(picture, 0, 0)
      const { data } = context.getImageData(0, 0, picture.width, picture.height)
      return { width: picture.width, height: picture.height, pixels: new Uint32Array(data.buffer).join() }
    },
    `data:image/png;base64,${png.toString('base64')}`,
  )
  return { width, height, pixels: pixels.split(',').map(Number) }
}

/** Red, green, blue and opacity. */
const partsOf = (colour: number) => [0, 8, 16, 24].map(bits => (colour >>> bits) & 255)

/**
 * Squared, without a root, as only the order matters: 255 and 250 in one part give 25.
 */
const distance = (a: number[], b: number[]) => a.reduce((sum, part, i) => sum + (part - b[i]!) ** 2, 0)

/**
 * The length leaves out the four bytes of the type, but the checksum covers them.
 */
const chunk = (type: string, ...content: (Buffer | number[])[]) => {
  const body = Buffer.concat([Buffer.from(type), ...content.map(part => Buffer.from(part))])
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)]
  length.writeUInt32BE(body.length - 4)
  sum.writeUInt32BE(crc32(body))
  return Buffer.concat([length, body, sum])
}

/** Makes a drawing a third as large: it keeps its most frequent colours, and all others become the nearest of them. */
export const withFewColours = async (page: Page, png: Buffer) => {
  const { width, height, pixels } = await readPixels(page, png)
  const counts = new Map<number, number>()
  for (const colour of pixels) counts.set(colour, (counts.get(colour) ?? 0) + 1)
  const colours = [...counts.keys()].sort((a, b) => counts.get(b)! - counts.get(a)!).map(partsOf)
  const palette = colours.slice(0, MOST_COLOURS)
  const places = new Map(
    [...counts.keys()].map(colour => {
      const distances = palette.map(kept => distance(kept, partsOf(colour)))
      // A kept colour has distance 0 only to itself, so it stays exact. In a tie the more frequent
      // one wins, as it comes first.
      return [colour, distances.indexOf(Math.min(...distances))]
    }),
  )
  const size = Buffer.alloc(8)
  size.writeUInt32BE(width)
  size.writeUInt32BE(height, 4)
  // Each row begins with its filter, which is none.
  const rows = Buffer.alloc((width + 1) * height)
  // Skips one filter byte for each row so far: with width 3, pixel 4 goes to byte 4 + 1 + 1 = 6.
  for (const [i, colour] of pixels.entries()) rows[i + Math.floor(i / width) + 1] = places.get(colour)!
  return Buffer.concat([
    png.subarray(0, 8),
    chunk('IHDR', size, [8, 3, 0, 0, 0]),
    chunk(
      'PLTE',
      palette.flatMap(parts => parts.slice(0, 3)),
    ),
    chunk(
      'tRNS',
      palette.map(parts => parts[3]!),
    ),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND'),
  ])
}
