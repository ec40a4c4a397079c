/*
 * Makes the bundler load code from changed addresses after `bypassCache`, and reloads the page
 * only once the server has answered a request with success.
 */
import type { CodeRecovery } from './sharedTypes'

/** The bundler calls this global function to load code (Expo, `async-require`). */
const runtime = globalThis as unknown as { __loadBundleAsync: (address: string) => Promise<void> }

export const codeRecovery: CodeRecovery = {
  bypassCache: () => {
    const load = runtime.__loadBundleAsync
    runtime.__loadBundleAsync = address => {
      const newAddress = new URL(address, location.href)
      // `append` keeps earlier parameters, so after two calls of `bypassCache` an address ends in
      // `again=&again=`.
      newAddress.searchParams.append('again', '')
      return load(newAddress.href)
    }
  },
  reloadPage: async () => {
    const response = await fetch(location.href, { method: 'HEAD' }).catch(() => undefined)
    if (response?.ok) location.reload()
  },
}
