import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import {
  type ApplicantUser,
  type EarlyQualificationTask,
  type EnrollmentStatusRecord,
  type OpsTasks,
  type RoviviHistoryTask,
  type ScheduledCallList,
} from '@zelto/wire/enrollment'
import { useCallback, useMemo, useState } from 'react'
import { createSharedValue } from './createSharedValue'
import { enrollmentStanding } from './enrollmentStanding'
import { calculateSteps, type EnrollmentSteps, initialSteps, StepStatus } from './enrollmentSteps'
import { loadStatuses } from './loadStatuses'
import { useLocale } from './LocaleContext'
import { useRequestContext } from './RequestContext'

interface EnrollmentState {
  user: (ApplicantUser & { preferredLanguage?: string }) | null
  earlyQualification?: EarlyQualificationTask | null
  roviviHistory?: RoviviHistoryTask | null
  steps: EnrollmentSteps
  opsTasks: OpsTasks | null
  enrollmentStatus: EnrollmentStatusRecord | null
  scheduledIntakeCalls: ScheduledCallList['collection']
  loadingIntakeCalls: boolean
  /** Those of the host, if it sets any. */
  featureFlags: { streamlinedEnrollmentFlag?: string } | null
  intakeUrl?: string
  labsRequirement?: string
  isPhoneVerified: boolean
  isRetrievingStatus: boolean
  /** False in the default, and absent otherwise: the flags have a context of their own. */
  isRetrievingFlags?: boolean
  /** Whether everything was loaded once. */
  isContextLoaded: boolean
  hasJustSubmittedBI: boolean
}

const settersOf = (change: (fields: Partial<EnrollmentState>) => void) => ({
  setHasJustSubmittedBI: (hasJustSubmittedBI: boolean) => change({ hasJustSubmittedBI }),
  setUser: (user: EnrollmentState['user']) => change({ user }),
  setEarlyQualification: (earlyQualification: EarlyQualificationTask | null) =>
    change({ earlyQualification }),
  setFeatureFlags: (featureFlags: EnrollmentState['featureFlags']) => change({ featureFlags }),
  setRoviviHistory: (roviviHistory: RoviviHistoryTask | null) => change({ roviviHistory }),
  setSteps: (steps: EnrollmentSteps) => change({ steps }),
  setOpsTasks: (opsTasks: OpsTasks | null) => change({ opsTasks }),
  setEnrollmentStatus: (enrollmentStatus: EnrollmentStatusRecord | null) => change({ enrollmentStatus }),
  setScheduledIntakeCalls: (scheduledIntakeCalls: ScheduledCallList['collection']) =>
    change({ scheduledIntakeCalls }),
})

/** How far an applicant has come. Without a provider there is nothing to load or to change. */
export interface EnrollmentContextValue
  extends EnrollmentState, ReturnType<typeof enrollmentStanding>, Partial<ReturnType<typeof settersOf>> {
  /** Loads everything. Rejects with the message to show. */
  statusRetriever?: () => Promise<void>
}

const nothingKnown = {
  user: null,
  steps: initialSteps,
  opsTasks: null,
  enrollmentStatus: null,
  scheduledIntakeCalls: [],
  featureFlags: null,
  isPhoneVerified: false,
  isContextLoaded: false,
  hasJustSubmittedBI: false,
}

export const EnrollmentDefaults: EnrollmentContextValue = {
  ...nothingKnown,
  ...enrollmentStanding(nothingKnown),
  isRetrievingStatus: false,
  isRetrievingFlags: false,
  loadingIntakeCalls: false,
  labsRequirement: 'UNDEFINED',
  setHasJustSubmittedBI: () => false,
}

const initialState: EnrollmentState = {
  ...nothingKnown,
  earlyQualification: null,
  roviviHistory: null,
  isRetrievingStatus: true,
  loadingIntakeCalls: true,
  labsRequirement: 'UNDETERMINED',
}

export const useProvideEnrollment = (): EnrollmentContextValue => {
  const { epGet } = useRequestContext()
  const { setLocale } = useLocale()
  const [state, setState] = useState(initialState)
  const change = useCallback(
    (fields: Partial<EnrollmentState>) => setState(held => ({ ...held, ...fields })),
    [],
  )
  const setters = useMemo(() => settersOf(change), [change])

  const statusRetriever = useCallback(async () => {
    /** A failure counts as no calls, and leaves those that are known. */
    const loadIntakeCalls = async ({ primaryEmail }: ApplicantUser) => {
      change({ loadingIntakeCalls: true })
      const answer: ScheduledCallList | undefined = primaryEmail
        ? await epGet('/scheduled_intake_calls').catch(noop)
        : undefined
      const calls = answer?.collection
      change({ loadingIntakeCalls: false, ...(calls && { scheduledIntakeCalls: calls }) })
      return calls ?? []
    }

    const load = async () => {
      const answer = await loadStatuses(epGet)
      if (!answer) return
      const { tasks, user, status = null, opsTasks = null, intakeUrl, labsRequirement } = answer
      if (!tasks || !user) throw new Error('The answer is incomplete')
      const preferredLanguage = user.communication?.find(({ preferred }) => preferred)?.languageCode
      change({
        earlyQualification: tasks.earlyQualification,
        roviviHistory: tasks.roviviHistory,
        enrollmentStatus: status,
        opsTasks,
        intakeUrl,
        ...(labsRequirement && { labsRequirement }),
        user: { ...user, preferredLanguage },
      })
      if (preferredLanguage === 'es') setLocale('es')

      const calls = await loadIntakeCalls(user)
      const steps = calculateSteps(answer)
      if (calls.length || opsTasks?.ic?.enrollmentOpsTaskStatus === 'closed')
        steps.scheduleIntake = StepStatus.COMPLETE
      setState(held => ({
        ...held,
        steps: { ...held.steps, ...steps },
        isPhoneVerified: held.isPhoneVerified || !!user.phoneVerified,
        isContextLoaded: true,
      }))
    }

    change({ isRetrievingStatus: true })
    try {
      await load()
    } catch {
      throw messages.apiError
    } finally {
      change({ isRetrievingStatus: false })
    }
  }, [change, epGet, setLocale])

  return { ...state, ...enrollmentStanding(state), ...setters, statusRetriever }
}

export const [EnrollmentContext, EnrollmentProvider, useEnrollmentContext] = createSharedValue(
  EnrollmentDefaults,
  useProvideEnrollment,
)
