import { type ApplicantUser } from '@zelto/wire/enrollment'
import { useRef } from 'react'
import { type CheckOptions } from './CheckProps'
import { type CheckStore, type Entry } from './checkState'
import { type Discrepancies } from './getDiscrepancies'
import { loadUser } from './loaders'
import { logged } from './logged'
import { mergeEntry } from './mergeEntry'
import { correctedUser, enteredUser } from './requests'
import { useSaveTracker } from './useSaveTracker'

/** Saves the applicant's name, birth date and gender. */
export const useSaveUser = ({ client }: CheckOptions, { state, setState }: CheckStore) => {
  /** What the applicant had entered when the person was last saved. */
  const lastSavedEntry = useRef<ApplicantUser>(undefined)
  const { isLastSaveUncertain, trackSave } = useSaveTracker()

  const send = (changes: ApplicantUser) =>
    trackSave(() => logged(client.patch('/users/self', changes), 'error patching EP patient'))

  /** Keeps what staff have changed since the form started, in fields that the applicant hasn't changed. */
  const mergeWithStored = async (mine: ApplicantUser) => {
    // A save without a reply may have stored its values all the same. They would look like changes by staff.
    if (isLastSaveUncertain()) return mine
    // The person as the form has shown them. If the insurance couldn't be saved after the person, the form is shown again as it
    // was entered (`state.entry`), without what staff have changed in `state.user`.
    const base = (state.entry && lastSavedEntry.current) ?? state.user ?? {}
    return mergeEntry({ base, mine, theirs: await loadUser(client) })
  }

  return {
    /** Saves the person of a submitted form. */
    saveUser: async (entry: Entry) => {
      const enteredPerson = enteredUser(entry)
      // The first form has no questions about the person, so there is nothing to save.
      if (!enteredPerson) return

      const changes = await mergeWithStored(enteredPerson)
      await send(changes)
      lastSavedEntry.current = enteredPerson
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
