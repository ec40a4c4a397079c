import { type RestClient } from '@zelto/components/context/clients'
import { type Coverage } from '@zelto/wire/insurance'
import { useRef } from 'react'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { isOutdated } from '../insurance/isOutdated'
import { type CheckProps, type NewerProps } from './CheckProps'
import { COVERAGE_ENDPOINT, DOCUMENT_REFERENCE_ENDPOINT, ROVIVI_HISTORY_ENDPOINT } from './constants'
import { type CoverageValues, type EntryValues, heldValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'
import { fetchCoverages, fetchUser, type Loader } from './loaders'
import { mergeEntry } from './mergeEntry'
import { getOrganizationIdByName, getPlanName, isStored } from './readers'
import {
  cardImages,
  consent,
  correctedCoverage,
  correctedUser,
  enteredCoverage,
  enteredUser,
  newCoverage,
  payorOf,
} from './requests'
import { type useRecords } from './useRecords'
import { type Version } from './versions'

/** Rejects as the call does, once the failure is in the log. */
const logged = async <Answer>(call: Promise<Answer>, failure: string) => {
  try {
    return await call
  } catch (error) {
    console.log(error, failure)
    throw error
  }
}

/** What is stored now. Rejects if that can't be read: a save could undo what somebody else has corrected. */
const readStored = async <Answer>(loader: Loader<Answer>, client: RestClient) => {
  let answer: Answer | undefined
  await loader(client, given => {
    answer = given
  })
  if (!answer) throw new Error('What is stored could not be read')
  return answer
}

/** What the check sends. Each of them rejects if it wasn't stored. */
export const useSaves = (
  { client, zeltoId, epLocation, structuredPayersEnabled, trackGenericEvent }: CheckProps & NewerProps,
  { user, holdUser, coverage, hold, payors }: ReturnType<typeof useRecords>,
  { isSame }: Version,
) => {
  // Set while something may have been stored although its answer got lost.
  const isUserUnconfirmed = useRef(false)
  const isCoverageUnconfirmed = useRef(false)

  const patchUser = async (changes: object | undefined) => {
    if (!changes) return
    isUserUnconfirmed.current = true
    await logged(client.patch('/users/self', changes), 'error patching EP patient')
    isUserUnconfirmed.current = false
  }
  /** The held coverage as it is stored now: staff may have changed it. Or else the one that counts now. */
  const readAgain = async () => {
    const list = await readStored(fetchCoverages, client)
    const isHeld = ({ id }: Coverage) => id?.value === coverage.id?.value
    const stored = list.find(isHeld) ?? findCurrentCoverage(list)
    if (!stored && isStored(coverage)) throw new Error('The coverage is not in the list')
    return stored ?? coverage
  }
  const holdStored = async (answer: Promise<Coverage>, failure: string) => {
    isCoverageUnconfirmed.current = true
    const answered = await logged(answer, failure)
    // The portal may answer without the record.
    const stored = isStored(answered) ? answered : await readAgain()
    if (!isStored(stored)) throw new Error(`${COVERAGE_ENDPOINT}: not readable`)
    isCoverageUnconfirmed.current = false
    hold(stored)
  }
  const patchCoverage = (changed: Coverage) =>
    holdStored(client.patch(COVERAGE_ENDPOINT, changed), 'error patching coverage resource')
  const createCoverage = (form: FormData) =>
    holdStored(client.post(COVERAGE_ENDPOINT, form), 'error creating coverage resource')

  return {
    saveUser: async (values: Partial<EntryValues>) => {
      const entered = user && enteredUser(values)
      if (!entered) return
      const changes = isUserUnconfirmed.current
        ? entered
        : mergeEntry({ base: user, mine: entered, theirs: await readStored(fetchUser, client) })
      await patchUser(changes)
      holdUser(entered)
    },
    saveCoverage: async (typed: CoverageValues) => {
      const stored = await readAgain()
      const values =
        isStored(coverage) && !isCoverageUnconfirmed.current
          ? mergeEntry({ base: heldValues(coverage), mine: typed, theirs: heldValues(stored) })
          : typed
      const { plan } = values
      const organizationId = structuredPayersEnabled
        ? getOrganizationIdByName(payors, plan, isSame)
        : undefined
      if (organizationId) trackGenericEvent?.('Apply HH Insurance Structured Payer Selected')
      if (!isStored(stored)) return createCoverage(newCoverage(values, organizationId))
      // Staff may have chosen another organization for the same plan.
      const hasPayor = plan === getPlanName(stored) && !!stored.payor?.[0]?.uri?.value
      const payor = structuredPayersEnabled && !hasPayor ? payorOf(plan, organizationId) : undefined
      return patchCoverage(enteredCoverage(stored, values, zeltoId, payor))
    },
    saveConsent: async ({ aobAccepted }: CoverageValues) => {
      if (aobAccepted)
        await logged(client.patch(ROVIVI_HISTORY_ENDPOINT, consent(epLocation)), 'error patching the consent')
    },
    saveCorrections: async (discrepancies: Discrepancies) => {
      await patchUser(correctedUser(discrepancies))
      const corrected = correctedCoverage(coverage, discrepancies, zeltoId)
      // If it was changed since, the insurer's data is about an earlier one, or is stored already.
      if (corrected && !isOutdated(coverage, await readAgain())) await patchCoverage(corrected)
    },
    saveImages: (front: File, back?: File): Promise<unknown> =>
      client.post(DOCUMENT_REFERENCE_ENDPOINT, cardImages(front, back, coverage)),
  }
}
