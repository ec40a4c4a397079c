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
  return {
    identify: async ({ key }) => {
      // If the request fails, the flags of the previous user stay here, but `createFlagService` doesn't read them.
      if (address) flags = await fetchFlags(address, key, timeoutMs)
    },
    allFlags: async () => Object.fromEntries(Object.entries(flags).map(([key, { value }]) => [key, value])),
    variationDetail: async (key, fallback) =>
      flags[key] ?? { value: fallback, reason: { kind: 'FALLTHROUGH' } },
  }
}
