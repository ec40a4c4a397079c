import { createQueue } from '@zelto/utils/createQueue'
import { useMutation, useQuery } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { type PatientFlag } from '@zelto/wire/staffPatient'
import { useRef, useState } from 'react'
import { CREATE_PATIENT_FLAG, DISMISS_PATIENT_FLAG, GET_PATIENT_FLAGS } from './patientFlagQueries'
import { activeTraits } from './traits'

interface FlagsResponse {
  user: { zeltoId: string; flags: PatientFlag[] | null } | null
}

/**
 * Loads a patient's traits, and returns functions that add and remove one. The back end stores each trait as a flag.
 *
 * After each change, the traits are loaded again, and only then the changed trait appears or disappears. That is how staff see
 * whether a change has succeeded: a failure leaves the traits as they are, without an error message.
 */
export const usePatientTraits = (userId: string) => {
  const { loading, error, data, refetch } = useQuery<FlagsResponse>(GET_PATIENT_FLAGS, {
    variables: { userId },
  })
  const [createFlag] = useMutation(CREATE_PATIENT_FLAG)
  const [dismissFlag] = useMutation(DISMISS_PATIENT_FLAG)

  // Only one at a time: the response to an earlier request could otherwise arrive last, and show an outdated list.
  const [enqueue] = useState(createQueue)
  const reload = () => enqueue(() => refetch())

  const pendingTraits = useRef(new Set<string>())

  /** Resolves with whether the request has succeeded. Does nothing while another change of the same trait is pending. */
  const changeTrait = async (trait: string, sendRequest: () => Promise<unknown>) => {
    if (pendingTraits.current.has(trait)) return false
    pendingTraits.current.add(trait)
    const hasSucceeded = await sendRequest().then(
      () => true,
      () => false,
    )
    // Also after a failure: its reason may be that somebody else has changed the same trait.
    void reload()
      .catch(noop)
      .then(() => pendingTraits.current.delete(trait))
    return hasSucceeded
  }

  const addTrait = (trait: string) =>
    changeTrait(trait, async () => {
      // Until a load has succeeded, we know neither the patient's Zelto ID nor whether they already have the trait.
      const loadedData = error ? undefined : data
      const user = (loadedData ?? (await reload()).data)?.user
      if (!user) throw new Error('The patient wasn’t found')
      const hasTrait = activeTraits(user.flags).some(({ code }) => code.text === trait)
      if (!hasTrait) await createFlag({ variables: { zeltoId: user.zeltoId, codeText: trait } })
    })

  const removeTrait = ({ id, code, meta }: PatientFlag) =>
    changeTrait(code.text, () => dismissFlag({ variables: { flagId: id, versionId: meta?.versionId } }))

  return {
    traits: activeTraits(data?.user?.flags),
    /** Only during the first load. Later the traits stay visible, so that a press can't hit another one than was meant. */
    isLoading: loading && !data,
    hasFailed: !!error,
    addTrait,
    removeTrait,
  }
}
