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
  /** Names or parts of them, in any order. An empty text fits everybody. */
  names: string
}

/**
 * Leaves only the letters of a name, since staff type "obrien" for "O’Brien" and "st john" for "St. John". Applicants may not have told
 * theirs yet.
 */
const lettersOf = (name: string | undefined) => toSearchable(name ?? '').replace(/\P{L}/gu, '')

/** Whether each word that staff have typed is in one of the person's names: "Brook, Casey" finds Casey Brook. */
const hasTypedNames = ({ first_name, last_name, usual_name }: IdentityUser, typedNames: string) => {
  const names = [first_name, last_name, usual_name].map(lettersOf)
  const typedWords = typedNames.split(/[\s,]+/).map(lettersOf)
  return typedWords.every(word => names.some(name => name.includes(word)))
}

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
      onFound(users.filter(user => hasTypedNames(user, search.names)))
    } catch (error) {
      if (isOutdated()) return
      onError?.(error)
    }
    setSearching(false)
  }
  /** To be called when a field changes: the answer that is still to come is about the old text. */
  const cancelSearch = () => {
    newestSearch.current = undefined
    setSearching(false)
  }
  return { isSearching, startSearch, cancelSearch }
}
