import { secureStorage } from '@zelto/platform/secureStorage'
import { type AccountType } from '@zelto/wire/session'

/** What the device's secure storage holds of a login, each field under its own name. */
export interface StoredCredentials {
  username: string
  /** The password where a biometric check stands before it, else the access token. */
  secret: string
  accountType: AccountType
  refreshToken: string
  /** In whole seconds since the epoch. */
  tokenExpiration: string
}

const ENTRIES = ['username', 'secret', 'accountType', 'refreshToken', 'tokenExpiration'] as const

/** What was never saved is absent. */
export const readStoredCredentials = async (): Promise<Partial<StoredCredentials>> =>
  Object.fromEntries(
    await Promise.all(ENTRIES.map(async entry => [entry, (await secureStorage.getItem(entry)) ?? undefined])),
  )

/** Leaves the entries that aren't given as they are. */
export const writeStoredCredentials = async (credentials: Partial<StoredCredentials>) => {
  await Promise.all(
    Object.entries(credentials).map(([entry, value]) => value && secureStorage.setItem(entry, value)),
  )
}

export const deleteStoredCredentials = async () => {
  await Promise.all(ENTRIES.map(entry => secureStorage.removeItem(entry)))
}
