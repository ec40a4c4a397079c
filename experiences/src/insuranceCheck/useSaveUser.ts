import { type ApplicantUser } from '@zelto/wire/enrollment'
import { useRef } from 'react'
import { type CheckProps } from './CheckProps'
import { type CheckStore, type Entry } from './checkState'
import { type Discrepancies } from './getDiscrepancies'
import { loadUser } from './loaders'
import { logged } from './logged'
import { mergeEntry } from './mergeEntry'
import { correctedUser, enteredUser } from './requests'

/** Saves the applicant's name, birth date and gender. */
export const useSaveUser = ({ client }: CheckProps, { state, setState }: CheckStore) => {
  const { user } = state
  /**
   * True from the start of a request until it succeeds. After a failure, the portal may have saved the data anyway, and only
   * its reply was lost.
   */
  const isLastSaveUncertain = useRef(false)

  const send = async (changes: ApplicantUser) => {
    isLastSaveUncertain.current = true
    await logged(client.patch('/users/self', changes), 'error patching EP patient')
    isLastSaveUncertain.current = false
  }

  return {
    /** Keeps what staff have changed since the form started, in fields that the applicant hasn't changed. */
    saveUser: async (entry: Entry) => {
      const mine = enteredUser(entry)
      // The first form has no questions about the person, so there is nothing to save.
      if (!user || !mine) return

      const merge = async () => mergeEntry({ base: user, mine, theirs: await loadUser(client) })
      // After an uncertain save, nobody can tell whether a difference comes from that save or from staff. So nothing is
      // merged.
      const changes = isLastSaveUncertain.current ? mine : await merge()
      await send(changes)
      setState(before => ({ ...before, user: { ...before.user, ...changes } }))
    },

    /**
     * Saves the insurer's name and birth date, where they differ. `state.user` keeps the applicant's own data: the page for
     * the corrections shows both, and stays if a later request fails.
     */
    correctUser: async (discrepancies: Discrepancies) => {
      const changes = correctedUser(discrepancies)
      if (changes) await send(changes)
    },
  }
}
