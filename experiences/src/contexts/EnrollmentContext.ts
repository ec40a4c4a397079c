import { messages } from '@zelto/translations/messages'
import { useMemo, useState } from 'react'
import { createSharedValue } from './createSharedValue'
import { loadIntakeCalls, readRecords } from './enrollmentRecords'
import { enrollmentStanding } from './enrollmentStanding'
import { createSetters, type EnrollmentState } from './enrollmentState'
import { calculateSteps, initialSteps } from './enrollmentSteps'
import { loadStatuses } from './loadStatuses'
import { useLocale } from './LocaleContext'
import { useRequestContext } from './RequestContext'

export interface EnrollmentContextValue
  extends EnrollmentState, ReturnType<typeof enrollmentStanding>, Partial<ReturnType<typeof createSetters>> {
  /** Loads everything. If that fails, it rejects with the message to show, not with an `Error`. */
  statusRetriever?: () => Promise<void>
}

/** For components without a provider above them: nothing is known, and nothing loads. */
export const EnrollmentDefaults: EnrollmentContextValue = {
  user: null,
  steps: initialSteps,
  opsTasks: null,
  enrollmentStatus: null,
  scheduledIntakeCalls: [],
  loadingIntakeCalls: false,
  featureFlags: null,
  labsRequirement: 'UNDEFINED',
  isPhoneVerified: false,
  isRetrievingStatus: false,
  isRetrievingFlags: false,
  isContextLoaded: false,
  hasJustSubmittedBI: false,
  setHasJustSubmittedBI: () => false,
  ...enrollmentStanding({ enrollmentStatus: null, opsTasks: null }),
}

/** The state of a new provider. It already says "loading", although nothing loads before somebody calls `statusRetriever`. */
const stateBeforeFirstLoad: EnrollmentState = {
  ...EnrollmentDefaults,
  earlyQualification: null,
  roviviHistory: null,
  labsRequirement: 'UNDETERMINED',
  isRetrievingStatus: true,
  loadingIntakeCalls: true,
}

export const useProvideEnrollment = (): EnrollmentContextValue => {
  const { epGet } = useRequestContext()
  const { setLocale } = useLocale()
  const [state, setState] = useState(stateBeforeFirstLoad)

  const operations = useMemo(() => {
    const change = (fields: Partial<EnrollmentState>) => setState(current => ({ ...current, ...fields }))

    const load = async () => {
      const statuses = await loadStatuses(epGet)
      const hasSessionEnded = !statuses
      if (hasSessionEnded) return
      const records = readRecords(statuses)
      const { user, opsTasks } = records
      // Applicants who have asked the programme for Spanish get the website in Spanish, even if it was set to English.
      if (user.preferredLanguage === 'es') setLocale('es')
      change({ ...records, loadingIntakeCalls: true })

      const calls = await loadIntakeCalls(epGet, user)
      setState(current => {
        // Calls from an earlier load still count if they can't be loaded now.
        const scheduledIntakeCalls = calls?.collection ?? current.scheduledIntakeCalls
        const wasCalled = opsTasks?.ic?.enrollmentOpsTaskStatus === 'closed'
        return {
          ...current,
          scheduledIntakeCalls,
          loadingIntakeCalls: false,
          steps: calculateSteps(statuses, { hasIntakeCall: wasCalled || scheduledIntakeCalls.length > 0 }),
          isPhoneVerified: current.isPhoneVerified || !!user.phoneVerified,
          isContextLoaded: true,
        }
      })
    }

    const statusRetriever = async () => {
      change({ isRetrievingStatus: true })
      try {
        await load()
      } catch {
        // The load of the calls may not even have begun.
        change({ loadingIntakeCalls: false })
        throw messages.apiError
      } finally {
        change({ isRetrievingStatus: false })
      }
    }
    return { ...createSetters(change), statusRetriever }
  }, [epGet, setLocale])

  return { ...state, ...enrollmentStanding(state), ...operations }
}

/**
 * What is known about the applicant, for the programme's websites. The phone's app has a provider of its own for the same
 * value, which reads it from the store.
 */
export const [EnrollmentContext, EnrollmentProvider, useEnrollmentContext] = createSharedValue(
  EnrollmentDefaults,
  useProvideEnrollment,
)
