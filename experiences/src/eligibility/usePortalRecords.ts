import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { trimTexts } from '@zelto/utils/texts'
import { type NormalizedCoverage } from '@zelto/wire/eligibility'
import { type ApplicantUser, type OpsTasks } from '@zelto/wire/enrollment'
import { useContext } from 'react'
import { loadStatuses } from '../contexts/loadStatuses'
import { useRequestContext } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { queueHistoryRequest } from '../roviviHistory/queueHistoryRequest'
import { type Answers, loadCoverage, saveCoverage } from './coverageRequests'
import { updateUserReq } from './updateUserReq'
import { type StoredHistory, useSaveConsent } from './useSaveConsent'

/** What the enrollment portal has stored about the applicant, as far as the insurance step needs it. */
interface PortalRecords extends StoredHistory {
  user: ApplicantUser | null
  opsTasks: OpsTasks | null
  coverage: NormalizedCoverage | undefined
}

interface Options {
  /** Whether the page also asks for the applicant's name and birth date. */
  hasPerson: boolean
}

/** Loads the applicant's records from the enrollment portal, and saves the answers of the insurance step there. */
export const usePortalRecords = () => {
  const context = useLatest(useContext(RoviviHistoryContext))
  const requests = useRequestContext()
  const { epGet, epPatch } = requests
  const saveConsent = useSaveConsent()

  const loadRecords = async ({ hasPerson }: Options): Promise<PortalRecords> => {
    const [statuses, coverage] = await Promise.all([
      queueHistoryRequest(() => loadStatuses(epGet)).catch(failure => {
        // A page that changes the person must not overwrite data that it couldn't load. The coverage can be saved all the
        // same.
        if (hasPerson) throw failure
      }),
      loadCoverage(epGet),
    ])
    // What couldn't be loaded now is taken from the context, which has loaded it earlier.
    const cached = context.current
    const roviviHistory = statuses?.tasks?.roviviHistory ?? cached.roviviHistory
    return {
      user: statuses?.user ?? cached.user,
      roviviHistory,
      opsTasks: statuses?.opsTasks ?? cached.opsTasks,
      coverage,
      isHistoryOpen: !!statuses?.tasks && !roviviHistory?.isComplete,
    }
  }

  const savePerson = async (answers: Answers) => {
    const changes = updateUserReq(answers)
    await epPatch('/users/self', changes)
    const { setUser, user } = context.current
    setUser?.({ ...user, ...changes })
  }

  return {
    /**
     * Begins to save a page: loads the newest records, with which the page's answers can be merged. `saveAnswers` belongs to
     * these records. After a failure, begin anew: the coverage may have been created already, and must not be created again.
     */
    beginSave: async (options: Options) => {
      const records = await loadRecords(options)
      return {
        records,

        /**
         * Saves the coverage, the consent and the person, one after the other, and returns the coverage as it is stored
         * then. If one of them fails, the function rejects, and what was saved before stays.
         */
        saveAnswers: async (untrimmed: Answers) => {
          // Insurers don't recognise a member id with a space at its end.
          const answers: Answers = trimTexts(untrimmed)
          const coverage = await saveCoverage(requests, answers, records.coverage)
          await saveConsent(answers.acceptAssignmentOfBenefitConsent, records)
          if (options.hasPerson) await savePerson(answers)
          return coverage
        },
      }
    },
  }
}
