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
import { useMemo, useState } from 'react'
import { createSharedValue } from './createSharedValue'
import { enrollmentStanding } from './enrollmentStanding'
import { calculateSteps, type EnrollmentSteps, initialSteps, StepStatus } from './enrollmentSteps'
import { loadStatuses } from './loadStatuses'
import { useLocale } from './LocaleContext'
import { useRequestContext } from './RequestContext'

/** Null stands for what isn't loaded yet, or what the portal doesn't have. */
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
  /** Where the applicant chooses a time for the call with the enrollment team. */
  intakeUrl?: string
  /** "NOT_REQUIRED" if the applicant may do without lab work. Any other text means that it is needed. */
  labsRequirement?: string
  isPhoneVerified: boolean
  isRetrievingStatus: boolean
  /** False in the default, and absent otherwise: the flags have a context of their own. */
  isRetrievingFlags?: boolean
  /** Whether everything was loaded once. */
  isContextLoaded: boolean
  /** Whether the applicant has just sent the basic information ("BI"). Hosts set and read it. */
  hasJustSubmittedBI: boolean
}

type Change = (fields: Partial<EnrollmentState>) => void

/** For flows and hosts that know better than the last load. The next one has the last word. */
const createSetters = (change: Change) => ({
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
  extends EnrollmentState, ReturnType<typeof enrollmentStanding>, Partial<ReturnType<typeof createSetters>> {
  /** Loads everything. Rejects with the message to show. */
  statusRetriever?: () => Promise<void>
}

const nothingLoaded = {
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
  ...nothingLoaded,
  ...enrollmentStanding(nothingLoaded),
  isRetrievingStatus: false,
  isRetrievingFlags: false,
  loadingIntakeCalls: false,
  labsRequirement: 'UNDEFINED',
  setHasJustSubmittedBI: () => false,
}

/** A provider counts as loading from the beginning, although its host has to start the first load. */
const initialState: EnrollmentState = {
  ...nothingLoaded,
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

  const operations = useMemo(() => {
    const change: Change = fields => setState(current => ({ ...current, ...fields }))

    /** Gives no calls if the load fails. Those on show stay then. */
    const loadIntakeCalls = async ({ primaryEmail }: ApplicantUser) => {
      change({ loadingIntakeCalls: true })
      const list: ScheduledCallList | undefined = primaryEmail
        ? await epGet('/scheduled_intake_calls').catch(noop)
        : undefined
      const calls = list?.collection
      change({ loadingIntakeCalls: false, ...(calls && { scheduledIntakeCalls: calls }) })
      return calls ?? []
    }

    const load = async () => {
      const statuses = await loadStatuses(epGet)
      if (!statuses) return
      const { tasks, user, status = null, opsTasks = null, intakeUrl, labsRequirement } = statuses
      if (!tasks || !user) throw new Error('The answer is incomplete')

      const preferredLanguage = user.communication?.find(({ preferred }) => preferred)?.languageCode
      if (preferredLanguage === 'es') setLocale('es')
      change({
        earlyQualification: tasks.earlyQualification,
        roviviHistory: tasks.roviviHistory,
        enrollmentStatus: status,
        opsTasks,
        intakeUrl,
        ...(labsRequirement && { labsRequirement }),
        user: { ...user, preferredLanguage },
      })

      const calls = await loadIntakeCalls(user)
      const steps = calculateSteps(statuses)
      if (calls.length || opsTasks?.ic?.enrollmentOpsTaskStatus === 'closed')
        steps.scheduleIntake = StepStatus.COMPLETE
      setState(current => ({
        ...current,
        steps: { ...current.steps, ...steps },
        isPhoneVerified: current.isPhoneVerified || !!user.phoneVerified,
        isContextLoaded: true,
      }))
    }

    const statusRetriever = async () => {
      change({ isRetrievingStatus: true })
      try {
        await load()
      } catch {
        throw messages.apiError
      } finally {
        change({ isRetrievingStatus: false })
      }
    }
    return { ...createSetters(change), statusRetriever }
  }, [epGet, setLocale])

  return { ...state, ...enrollmentStanding(state), ...operations }
}

export const [EnrollmentContext, EnrollmentProvider, useEnrollmentContext] = createSharedValue(
  EnrollmentDefaults,
  useProvideEnrollment,
)
