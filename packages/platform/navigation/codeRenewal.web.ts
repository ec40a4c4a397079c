/*
 * Gives each later request for code an extra query parameter, and reloads only if the page's own
 * address can be fetched.
 */
import type { CodeRenewal } from './twins'

// How the bundler fetches a piece of code.
const runtime = globalThis as unknown as { __loadBundleAsync: (address: string) => Promise<void> }

export const codeRenewal: CodeRenewal = {
  changeAddresses: () => {
    const load = runtime.__loadBundleAsync
    runtime.__loadBundleAsync = address => {
      const changed = new URL(address, location.href)
      changed.searchParams.append('again', '')
      return load(changed.href)
    }
  },
  reloadPage: async () => {
    // Offline, `fetch` rejects. The `catch` turns that into undefined, so the page stays.
    const answer = await fetch(location.href, { method: 'HEAD' }).catch(() => undefined)
    if (answer?.ok) location.reload()
  },
}
