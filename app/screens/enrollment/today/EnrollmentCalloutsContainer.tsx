import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { featureFlags, STREAMLINED_CONTROL_VARIANT } from '@zelto/experiences/contexts/featureFlags'
import { EnrollmentCallouts } from '@zelto/experiences/enrollmentCallouts/EnrollmentCallouts'
import { useEffect, useState } from 'react'
import { epGet } from '../../../actions/enrollmentClient'
import { applyFlag } from '../../../flags/applyFlag'
import { ZeltoLaunchDarklyClient as flagClient } from '../../../flags/flagClient'
import { navigateTo } from '../../../navigation/router'
import { useSelector } from '../../../store/hooks'
import { selectLastRefreshedAt } from '../../../store/slices/appState'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { selectEnrollmentPreferredLanguage } from '../../../store/slices/enrollment'
import { useEnrollmentContext } from '../EnrollmentContext'
import { epGetPdf } from './epGetPdf'

/** What `EnrollmentCallouts` shows by feature flags, and the values if the flag service doesn't answer. */
const DEFAULT_FLAGS = {
  /** Whether the applicant has a newer ("streamlined") enrollment. Its callouts have another order. */
  showStreamlinedEnrollment: false,
  showLabOrderDownload: false,
  /**
   * Whether applicants book the visit to a provider at the scheduling service Calendly, and not in the programme's own
   * calendar. The back end calls this visit "HP" or "CIC".
   */
  showCalendlyForHP: false,
}

const readFlags = async (): Promise<typeof DEFAULT_FLAGS> => {
  const [variant, showLabOrderDownload, showCalendlyForHP] = await Promise.all([
    flagClient.getStringFlag(featureFlags.streamlined_enrollment_optional_ic, STREAMLINED_CONTROL_VARIANT),
    flagClient.getBooleanFlag(featureFlags.show_lab_order_download, false),
    flagClient.getBooleanFlag(featureFlags.CALENDLY_FOR_CIC, false),
  ])
  // The "control" variant is the first version of the enrollment, all others are streamlined.
  const showStreamlinedEnrollment = variant !== STREAMLINED_CONTROL_VARIANT
  return { showStreamlinedEnrollment, showLabOrderDownload, showCalendlyForHP }
}

interface Props {
  /** The applicant's action cards. The callouts load some of their data again for each new array. */
  actions: ActionListEntry[]
  isRetrievingActions: boolean
  /** Called once, when the callouts have loaded all that they need to appear, or that has failed. */
  doneLoading: () => void
}

/**
 * Notices on an applicant's Today, one for each step of the enrollment. The websites have the same callouts; this component gives
 * them the app's data, requests and feature flags.
 */
export const EnrollmentCalloutsContainer = ({ actions, isRetrievingActions, doneLoading }: Props) => {
  const enrollment = useEnrollmentContext()
  const lastRefreshed = useSelector(selectLastRefreshedAt)
  const locale = useSelector(selectEnrollmentPreferredLanguage)
  const env = useSelector(selectUrlEnvironment)

  // The callouts wait for the flags, for three seconds at most (`applyFlag`): another order would move them while somebody is
  // reading.
  const [flags, setFlags] = useState<typeof DEFAULT_FLAGS>()
  useEffect(() => applyFlag(readFlags(), DEFAULT_FLAGS, setFlags), [])
  if (!flags) return null

  return (
    <EnrollmentCallouts
      {...flags}
      enrollment={enrollment}
      retrievedActions={actions}
      isRetrievingActions={isRetrievingActions}
      // For applicants in the app, the call with an enrollment advisor ("intake call") is optional. So it has no callout.
      isSkippingIntakeCall
      epGet={epGet}
      epGetPdf={epGetPdf}
      locale={locale}
      env={env}
      lastRefreshed={lastRefreshed}
      pushLink={path => navigateTo({ id: path })}
      isMobile
      doneLoading={doneLoading}
    />
  )
}
