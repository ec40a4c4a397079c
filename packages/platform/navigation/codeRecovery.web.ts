import type { CodeRecovery } from './sharedTypes'

// The bundler's function that loads code.
const runtime = globalThis as unknown as { __loadBundleAsync: (address: string) => Promise<void> }

export const codeRecovery: CodeRecovery = {
  changeAddresses: () => {
    const load = runtime.__loadBundleAsync
    runtime.__loadBundleAsync = address => {
      const changed = new URL(address, location.href)
      changed.searchParams.append('again', '')
      return load(changed.href)
    }
  },
  reloadPage: async () => {
    const answer = await fetch(location.href, { method: 'HEAD' }).catch(() => undefined)
    if (answer?.ok) location.reload()
  },
}
