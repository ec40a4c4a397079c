import { type ApplicantUser } from '@zelto/wire/enrollment'
import { useRef } from 'react'
import { type CheckProps } from './CheckProps'
import { type Check, type Entry } from './checkState'
import { type Discrepancies } from './getDiscrepancies'
import { loadUser } from './loaders'
import { logged } from './logged'
import { mergeEntry } from './mergeEntry'
import { correctedUser, enteredUser } from './requests'

/** Saves who the applicant is: the name, the birth date and the gender. */
export const useSaveUser = ({ client }: CheckProps, { state, change }: Check) => {
  const { user } = state
  /** Whether the portal hasn't confirmed the last change. It may have stored that all the same. */
  const isUnconfirmed = useRef(false)

  const send = async (changes: ApplicantUser) => {
    isUnconfirmed.current = true
    await logged(client.patch('/users/self', changes), 'error patching EP patient')
    isUnconfirmed.current = false
  }

  return {
    /** Only the second form asks for the person. After the first one, nothing is sent. */
    saveUser: async (entry: Entry) => {
      const mine = user && enteredUser(entry)
      if (!mine) return
      const merge = async () => mergeEntry({ base: user, mine, theirs: await loadUser(client) })
      // What the portal has now may come from the unconfirmed change or from staff. Nobody can tell, so the whole entry counts.
      const changes = isUnconfirmed.current ? mine : await merge()
      await send(changes)
      change(before => ({ ...before, user: { ...before.user, ...changes } }))
    },

    /** Takes over what the insurer has on file. */
    correctUser: async (discrepancies: Discrepancies) => {
      const changes = correctedUser(discrepancies)
      if (changes) await send(changes)
    },
  }
}
