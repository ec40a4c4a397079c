import type { DownloadFile } from './types'

const TIMEOUT_MS = 30_000

/** How long the browser may still read the file after it was told to save it. */
const SAVING_MS = 60_000

/** Downloads a file into memory. Opening it saves it like any other download of the browser. */
export const downloadFile: DownloadFile = async ({ address, headers, name = '' }) => {
  const response = await fetch(address, { headers, signal: AbortSignal.timeout(TIMEOUT_MS) })
  if (!response.ok) throw Object.assign(new Error('The download was refused'), { status: response.status })

  const file = await response.blob()
  // The login page of a hotel's network, or a notice of maintenance, also comes with the status 200.
  if (/html|json/.test(file.type)) throw new Error('Something else came in place of the file')

  return {
    open: async () => {
      const link = document.createElement('a')
      link.href = URL.createObjectURL(file)
      link.download = name
      link.click()
      setTimeout(() => URL.revokeObjectURL(link.href), SAVING_MS)
    },
  }
}
