import { type RestClient } from '@zelto/components/context/clients'
import { type IdentityUser } from '@zelto/wire/identity'

/** Loads the people who have this Zelto ID or this date of birth, such as "1966-08-30". */
export const findUsers = async (client: RestClient, identifier: string): Promise<IdentityUser[]> => {
  const users: unknown = await client.get(`/identity/users?identifier=${encodeURIComponent(identifier)}`)
  if (!Array.isArray(users)) throw new Error('The response isn’t a list of people')
  return users
}
