import { secureStorage } from '@zelto/platform/secureStorage'
import { type AccountType } from '@zelto/wire/session'

/** A login in the device's secure storage, where each field is an entry of its own. */
export interface StoredCredentials {
  username: string
  /** The password if a biometric check protects it, else the access token. */
  secret: string
  accountType: AccountType
  refreshToken: string
  /** In whole seconds since the epoch. */
  tokenExpiration: string
}

const ENTRIES = ['username', 'secret', 'accountType', 'refreshToken', 'tokenExpiration'] as const

/** Fields that were never saved are absent. */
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
