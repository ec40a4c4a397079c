// The local back end: starts one, or finds the one that runs already.
import { createHash } from 'node:crypto'
import { realpathSync } from 'node:fs'
import { freePort } from './devServer.mjs'
import { root } from './prepare.mjs'

const USUAL_PORT = 3000
/** `npm start` takes the next free port if the usual one is in use. */
const PORTS = Array.from({ length: 10 }, (_, i) => USUAL_PORT + i)
/** Tells this folder from another copy of the project, and web pages nothing of where it is. */
const FOLDER = createHash('sha256').update(realpathSync.native(root)).digest('hex')

export const startBackEnd = async () => {
  const { tsImport } = await import('tsx/esm/api')
  const { startBackend } = await tsImport('../backend/backend.ts', import.meta.url)
  for (;;) {
    const ports = {
      websitePort: await freePort(USUAL_PORT),
      enrollmentPort: await freePort(3011),
      outsidePort: await freePort(3012),
    }
    try {
      return await startBackend({ ...ports, folder: FOLDER })
    } catch (error) {
      // `npm start` and `npm run gallery` may be started at the same moment, and find the same ports free.
      if (error.code !== 'EADDRINUSE') throw error
    }
  }
}

/** Gives the addresses of the one that was started in this folder, or nothing if none runs. */
export const findBackEnd = async () => {
  for (const port of PORTS) {
    const websiteUrl = `http://localhost:${port}`
    try {
      const answer = await fetch(`${websiteUrl}/_dev/addresses`, { signal: AbortSignal.timeout(1000) })
      const { folder, ...addresses } = await answer.json()
      if (folder === FOLDER) return { websiteUrl, ...addresses }
    } catch {
      // Something else may be there.
    }
  }
  return undefined
}

/** Where a page finds the back end. */
export const settingsFor = ({ websiteUrl, enrollmentUrl, outsideUrl }) => ({
  EXPO_PUBLIC_WEBSITE_URL: websiteUrl,
  EXPO_PUBLIC_ENROLLMENT_URL: enrollmentUrl,
  EXPO_PUBLIC_OUTSIDE_URL: outsideUrl,
})

/** Prints a mail or a text message, whose link leads to a page at this address. */
export const printMail =
  address =>
  ({ to, text, link }) =>
    console.log(`\n${text} (to ${to})${link ? `\n  ${new URL(link, address)}` : ''}`)
