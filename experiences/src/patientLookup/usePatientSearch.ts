import { type RestClient } from '@zelto/components/context/clients'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { toSearchable } from '@zelto/utils/texts'
import { type IdentityUser } from '@zelto/wire/identity'
import { useRef, useState } from 'react'
import { findUsers } from './findUsers'

interface Options {
  client: RestClient
  onFound: (patients: IdentityUser[]) => void
  onError?: (error: unknown) => void
}

interface Search {
  /** A Zelto ID or a date of birth. */
  identifier: string
  /** Parts of names. An empty text fits every name. */
  firstName: string
  lastName: string
}

/** Only letters count: staff type "obrien" for "O’Brien", "st john" for "St. John", and "delacruz" for "De La Cruz". */
const toOneWord = (name: string) => toSearchable(name).replace(/\P{L}/gu, '')

/** Whether a name contains what staff have typed. Applicants may not have told theirs yet. */
const containsName = (name: string | null | undefined, typedName: string) =>
  toOneWord(name ?? '').includes(toOneWord(typedName))

/**
 * Searches for patients. Staff may start another search before the last one has ended: only the result of the newest one
 * counts.
 */
export const usePatientSearch = ({ client, onFound, onError }: Options) => {
  const [isSearching, setSearching] = useState(false)
  const newestSearch = useRef<Search>(undefined)
  const isUnmounted = useIsUnmounted()

  const startSearch = async (search: Search) => {
    newestSearch.current = search
    const isOutdated = () => newestSearch.current !== search || isUnmounted()
    setSearching(true)
    try {
      const users = await findUsers(client, search.identifier)
      if (isOutdated()) return
      // The back end can't search by name.
      const patients = users.filter(
        ({ first_name, last_name }) =>
          containsName(first_name, search.firstName) && containsName(last_name, search.lastName),
      )
      onFound(patients)
    } catch (error) {
      if (isOutdated()) return
      onError?.(error)
    }
    setSearching(false)
  }
  return { isSearching, startSearch }
}
