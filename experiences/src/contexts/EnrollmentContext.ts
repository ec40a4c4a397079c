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

/** What is known of an applicant. Null stands for what isn't loaded yet, or what the enrollment portal doesn't have. */
interface EnrollmentState {
  user: (ApplicantUser & { preferredLanguage?: string }) | null
  earlyQualification?: EarlyQualificationTask | null
  roviviHistory?: RoviviHistoryTask | null
  steps: EnrollmentSteps
  opsTasks: OpsTasks | null
  enrollmentStatus: EnrollmentStatusRecord | null
  scheduledIntakeCalls: ScheduledCallList['collection']
  loadingIntakeCalls: boolean
  /** Only what the website has set with `setFeatureFlags`. */
  featureFlags: { streamlinedEnrollmentFlag?: string } | null
  /** Where the applicant chooses a time for the call with the enrollment team. */
  intakeUrl?: string
  /** "NOT_REQUIRED" if the applicant may do without lab work. Any other text means that it is needed. */
  labsRequirement?: string
  isPhoneVerified: boolean
  isRetrievingStatus: boolean
  /** Always false: the flags have a context of their own. */
  isRetrievingFlags?: boolean
  /** Whether everything was loaded once. */
  isContextLoaded: boolean
  /** Whether the applicant has just sent the basic information ("BI"). The website sets and reads it. */
  hasJustSubmittedBI: boolean
}

/** Each changes one field, until the next load. */
const createSetters = (change: (fields: Partial<EnrollmentState>) => void) => {
  const setter =
    <Field extends keyof EnrollmentState>(field: Field) =>
    (value: Exclude<EnrollmentState[Field], undefined>) =>
      change({ [field]: value })
  return {
    setUser: setter('user'),
    setEarlyQualification: setter('earlyQualification'),
    setRoviviHistory: setter('roviviHistory'),
    setSteps: setter('steps'),
    setOpsTasks: setter('opsTasks'),
    setEnrollmentStatus: setter('enrollmentStatus'),
    setScheduledIntakeCalls: setter('scheduledIntakeCalls'),
    setFeatureFlags: setter('featureFlags'),
    setHasJustSubmittedBI: setter('hasJustSubmittedBI'),
  }
}

export interface EnrollmentContextValue
  extends EnrollmentState, ReturnType<typeof enrollmentStanding>, Partial<ReturnType<typeof createSetters>> {
  /** Loads everything. Rejects with the message to show. */
  statusRetriever?: () => Promise<void>
}

/** For components without a provider above them: nothing is known, and nothing is loaded. */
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

/** Counts as loading from the beginning, although somebody has to call `statusRetriever` first. */
const beforeFirstLoad: EnrollmentState = {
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
  const [state, setState] = useState(beforeFirstLoad)

  const operations = useMemo(() => {
    const change = (fields: Partial<EnrollmentState>) => setState(current => ({ ...current, ...fields }))

    const load = async () => {
      const statuses = await loadStatuses(epGet)
      const hasSessionEnded = !statuses
      if (hasSessionEnded) return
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
        loadingIntakeCalls: true,
      })

      const calls: ScheduledCallList | undefined = user.primaryEmail
        ? await epGet('/scheduled_intake_calls').catch(noop)
        : undefined
      setState(current => {
        // If the calls can't be loaded, those that are known still count.
        const scheduledIntakeCalls = calls?.collection ?? current.scheduledIntakeCalls
        const steps = calculateSteps(statuses)
        if (scheduledIntakeCalls.length || opsTasks?.ic?.enrollmentOpsTaskStatus === 'closed')
          steps.scheduleIntake = StepStatus.COMPLETE
        return {
          ...current,
          scheduledIntakeCalls,
          loadingIntakeCalls: false,
          steps,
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
        throw messages.apiError
      } finally {
        change({ isRetrievingStatus: false })
      }
    }
    return { ...createSetters(change), statusRetriever }
  }, [epGet, setLocale])

  return { ...state, ...enrollmentStanding(state), ...operations }
}

/** How far an applicant has come. For the websites: the app has a provider of its own, which keeps all this in its store. */
export const [EnrollmentContext, EnrollmentProvider, useEnrollmentContext] = createSharedValue(
  EnrollmentDefaults,
  useProvideEnrollment,
)
