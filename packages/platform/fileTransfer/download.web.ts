import type { DownloadFile } from './types'

const LONGEST_WAIT_MS = 30_000

/** Browsers may still be reading the file when they have been told to save it. */
const SAVE_MS = 60_000

export const downloadFile: DownloadFile = async (address, _sessionId, headers, name = '') => {
  const answer = await fetch(address, { headers, signal: AbortSignal.timeout(LONGEST_WAIT_MS) })
  if (!answer.ok) throw Object.assign(new Error('The download was refused'), { status: answer.status })
  const content = await answer.blob()
  // A web page comes from a hotel's network, or from a site under maintenance.
  if (/html|json/.test(content.type)) throw new Error('Something else came in place of the file')
  return {
    open: async () => {
      const link = document.createElement('a')
      link.href = URL.createObjectURL(content)
      link.download = name
      link.click()
      setTimeout(() => URL.revokeObjectURL(link.href), SAVE_MS)
    },
  }
}
