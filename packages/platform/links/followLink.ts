import { openLink } from '.'

/** Opens the address of a link. If the device has no app for it, nothing happens. */
export const followLink = (address: string, target?: string) => void openLink(address, target).catch(() => {})
