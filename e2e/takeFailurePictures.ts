import { randomUUID } from 'node:crypto'
import { fileURLToPath } from 'node:url'
import type { Page } from 'playwright-core'

const FOLDER = fileURLToPath(new URL('../dist/failedJourneys', import.meta.url))

/** A page that hangs gives no picture. */
const LONGEST_MS = 5000

/** Takes a picture of each page and tab that a failed journey has left open, and returns where they are. Each gets a new file. */
export const takeFailurePictures = async (journey: string, pages: Page[]) => {
  const start = `${FOLDER}/${journey.replace(/\W+/g, '-').slice(0, 60)}-${randomUUID().slice(0, 8)}`
  const openPages = pages.flatMap(page => page.context().pages())
  const results = await Promise.allSettled(
    openPages.map(async (page, index) => {
      const path = `${start}-${index + 1}.png`
      await page.screenshot({ path, timeout: LONGEST_MS })
      return path
    }),
  )
  return results.flatMap(result => (result.status === 'fulfilled' ? [result.value] : []))
}
