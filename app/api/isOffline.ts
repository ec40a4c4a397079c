import { network } from '@zelto/platform/network'

/** Whether the phone has no connection at all. A Wi-Fi counts as one, even if it leads nowhere. */
export const isOffline = async () => (await network.getState().catch(() => undefined))?.type === 'none'
