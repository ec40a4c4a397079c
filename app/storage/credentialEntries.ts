import { secureStorage } from '@zelto/platform/secureStorage'
import { type AccountType } from '@zelto/wire/session'

/** The login that is saved for the next start of the app. The device's secure storage has an entry for each of these fields. */
export interface StoredCredentials {
  username: string
  /** The password if face or finger protect the login, otherwise the access token. */
  secret: string
  accountType: AccountType
  refreshToken: string
  /** In whole seconds since the epoch. */
  tokenExpiration: string
}

const ENTRIES = ['username', 'secret', 'accountType', 'refreshToken', 'tokenExpiration'] as const

/** Reads the saved login. Fields that were never saved are absent. */
export const readStoredCredentials = async (): Promise<Partial<StoredCredentials>> =>
  Object.fromEntries(
    await Promise.all(ENTRIES.map(async entry => [entry, (await secureStorage.getItem(entry)) ?? undefined])),
  )

/**
 * Changes the saved login. Fields that are absent or empty stay as they were saved before. So for another person, call
 * `deleteStoredCredentials` first.
 */
export const writeStoredCredentials = async (credentials: Partial<StoredCredentials>) => {
  const changedEntries = Object.entries(credentials).filter(([, value]) => value)
  await Promise.all(changedEntries.map(([entry, value]) => secureStorage.setItemForThisDevice(entry, value)))
}

export const deleteStoredCredentials = async () => {
  await Promise.all(ENTRIES.map(entry => secureStorage.removeItem(entry)))
}
