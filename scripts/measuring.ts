import { startBackend } from '../backend/backend'
import { launchBrowser } from '../e2e/browser'
import { type Folder, serve } from '../e2e/serve'

export const ROUNDS = 10

export const median = (values: number[]) => {
  const sorted = values.toSorted((a, b) => a - b)
  return (sorted[Math.floor((sorted.length - 1) / 2)]! + sorted[Math.ceil((sorted.length - 1) / 2)]!) / 2
}

// Run in the page. `findText` finds an element by its whole text, once it is visible. `takeTime` looks in every frame whether
// `isThere`, and notes how long after `start` the browser has painted the first frame that has it: what is posted before a
// frame is painted arrives right after it.
const PAGE_HELPERS = `
  globalThis.findText = text => {
    const found = document.evaluate('//*[text()="' + text + '"]', document).iterateNext()
    return found?.checkVisibility({ opacityProperty: true, visibilityProperty: true }) ? found : undefined
  }
  globalThis.takeTime = (isThere, start = () => 0) => {
    globalThis.duration = undefined
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = () => { globalThis.duration = performance.now() - start() }
    const look = () => isThere() ? port2.postMessage('') : requestAnimationFrame(look)
    requestAnimationFrame(look)
  }`

/** The exported sites with a back end of their own. */
export const startSites = async <Name extends Folder>(...folders: Name[]) => {
  const backend = await startBackend({ websitePort: 0, enrollmentPort: 0 })
  const sites = await Promise.all(folders.map(serve))
  const nativeConfiguration = {
    URL_ENVIRONMENT: 'LOCALHOST',
    WEBSITE_URL: backend.websiteUrl,
    ENROLLMENT_URL: backend.enrollmentUrl,
  }
  return {
    /** Opens a site in a new browser, which has kept nothing. The script runs before those of the page. */
    open: async (folder: Name, script: string) => {
      const browser = await launchBrowser()
      const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
      await page.addInitScript(`
        globalThis.nativeConfiguration = ${JSON.stringify(nativeConfiguration)}
        ${PAGE_HELPERS}
        ${script}`)
      await page.goto(sites[folders.indexOf(folder)]!.url)
      return {
        page,
        /** What `takeTime` has noted. */
        duration: async () => {
          const noted = await page.waitForFunction('globalThis.duration')
          return (await noted.jsonValue()) as number
        },
        close: () => browser.close(),
      }
    },
    close: async () => {
      for (const site of sites) site.close()
      await backend.close()
    },
  }
}
