import type { FlagDetail, FlagSource } from './types'

const fetchFlags = async (
  address: string,
  key: string,
  timeoutMs: number,
): Promise<Record<string, FlagDetail>> => {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), timeoutMs)
  try {
    const response = await fetch(`${address}/flags?key=${encodeURIComponent(key)}`, {
      signal: controller.signal,
    })
    if (!response.ok) throw new Error(`The request for flags was refused with ${response.status}`)
    return await response.json()
  } finally {
    clearTimeout(timer)
  }
}

/**
 * Gets the flags of a user from the local back end. Without an address there are none, and each flag has its fallback
 * value.
 */
export const localFlags = (address: string | undefined, timeoutMs: number): FlagSource => {
  let flags: Record<string, FlagDetail> = {}
  let currentUserKey: string | undefined
  return {
    identify: async ({ key }) => {
      if (!address) return
      currentUserKey = key
      // If the request fails, the flags of the previous user stay here, but `createFlagService` doesn't read them.
      const newFlags = await fetchFlags(address, key, timeoutMs)
      // The response for an earlier user may arrive last.
      if (key === currentUserKey) flags = newFlags
    },
    allFlags: async () => Object.fromEntries(Object.entries(flags).map(([key, { value }]) => [key, value])),
    variationDetail: async (key, fallback) =>
      flags[key] ?? { value: fallback, reason: { kind: 'FALLTHROUGH' } },
  }
}
