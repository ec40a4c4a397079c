import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { featureFlags, STREAMLINED_CONTROL_VARIANT } from '@zelto/experiences/contexts/featureFlags'
import { EnrollmentCallouts } from '@zelto/experiences/enrollmentCallouts/EnrollmentCallouts'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { epGet } from '../../../actions/enrollmentClient'
import { applyFlag } from '../../../flags/applyFlag'
import { ZeltoLaunchDarklyClient as client } from '../../../flags/flagClient'
import { navigateTo } from '../../../navigation/router'
import { useSelector } from '../../../store/hooks'
import { selectLastRefreshedAt } from '../../../store/slices/appState'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { selectEnrollmentPreferredLanguage } from '../../../store/slices/enrollment'
import { useEnrollmentContext } from '../EnrollmentContext'
import { epGetPdf } from './epGetPdf'

const styles = StyleSheet.create({ hidden: { display: 'none' } })

const DEFAULTS = {
  showStreamlinedEnrollment: false,
  showLabOrderDownload: false,
  showCalendlyForHP: false,
}

const readFlags = async (): Promise<typeof DEFAULTS> => {
  const [variant, showLabOrderDownload, showCalendlyForHP] = await Promise.all([
    client.getStringFlag(featureFlags.streamlined_enrollment_optional_ic, STREAMLINED_CONTROL_VARIANT),
    client.getBooleanFlag(featureFlags.show_lab_order_download, false),
    client.getBooleanFlag(featureFlags.CALENDLY_FOR_CIC, false),
  ])
  return {
    showStreamlinedEnrollment: variant !== STREAMLINED_CONTROL_VARIANT,
    showLabOrderDownload,
    showCalendlyForHP,
  }
}

interface Props {
  /** The applicant's cards, as Today has retrieved them. */
  actions: ActionListEntry[]
  isRetrievingActions: boolean
  /** Until the whole page is shown, it loads but draws nothing. */
  noDisplay: boolean
  /** To be called once, when all that it needs for its first sight has come, or has failed. */
  doneLoading: () => void
}

/** Where the applicant stands with each step of the enrollment. */
export const EnrollmentCalloutsContainer = ({
  actions,
  isRetrievingActions,
  noDisplay,
  doneLoading,
}: Props) => {
  const enrollment = useEnrollmentContext()
  const lastRefreshed = useSelector(selectLastRefreshedAt)
  const locale = useSelector(selectEnrollmentPreferredLanguage)
  const env = useSelector(selectUrlEnvironment)
  // They decide on the order of the callouts, which mustn't change before the person's eyes.
  const [flags, setFlags] = useState<typeof DEFAULTS>()
  useEffect(() => applyFlag(readFlags(), DEFAULTS, setFlags), [])
  return (
    <View style={noDisplay && styles.hidden}>
      {flags && (
        <EnrollmentCallouts
          {...{ enrollment, epGet, epGetPdf, locale, env, lastRefreshed, doneLoading, ...flags }}
          retrievedActions={actions}
          isRetrievingActions={isRetrievingActions}
          isSkippingIntakeCall
          pushLink={path => navigateTo({ id: path })}
          isMobile
        />
      )}
    </View>
  )
}
