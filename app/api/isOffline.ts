import { network } from '@zelto/platform/network'

/** Whether the phone has no connection at all. A Wi-Fi without internet is one: only requests show what it is worth. */
export const isOffline = async () => (await network.getState().catch(() => undefined))?.type === 'none'
