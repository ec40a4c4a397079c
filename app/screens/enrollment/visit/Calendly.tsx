import { useMessageText } from '@zelto/components/text/useMessageText'
import { RoviviHistoryContext } from '@zelto/experiences/contexts/RoviviHistoryContext'
import { CalendlyErrorNotification } from '@zelto/experiences/scheduling/CalendlyErrorNotification'
import { captureMessage } from '@zelto/platform/crashReporter'
import { withoutSecrets } from '@zelto/platform/links'
import { WebView, type WebViewHandle } from '@zelto/platform/webView'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { messages } from '@zelto/translations/enrollment'
import { useContext, useRef, useState } from 'react'
import { View } from 'react-native'
import { ScrollingColumn } from '../../../components/layout/ScrollingColumn'
import ErrorOverlay from '../../../components/notices/ErrorOverlay'
import { useFlags } from '../../../flags/useFlags'
import { useSelector } from '../../../store/hooks'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { selectEnrollmentPreferredLanguage } from '../../../store/slices/enrollment'
import { getSchedulingUrlWrapper } from './getSchedulingUrlWrapper'
import { ProviderVisitConfirmation } from './ProviderVisitConfirmation'

const FLAGS = { isOutOfOrder: ['show_calendly_error', 'getBooleanFlag'] } as const

/** The page of the scheduling service that follows a booking has this in its address. */
const BOOKED = '/invitees/'

/** Where an applicant books the visit to a provider. */
export const Calendly = () => {
  const { user } = useContext(RoviviHistoryContext)
  const env = useSelector(selectUrlEnvironment)
  const locale = useSelector(selectEnrollmentPreferredLanguage)
  const { flags } = useFlags(FLAGS)
  const name = useMessageText(messages.providerVideoVisit)
  const view = useRef<WebViewHandle>(null)
  const [isBooked, setBooked] = useState(false)

  if (flags.isOutOfOrder)
    return (
      <ScrollingColumn>
        <View testID="calendly-error-notification">
          <CalendlyErrorNotification />
        </View>
      </ScrollingColumn>
    )
  if (isBooked) return <ProviderVisitConfirmation isJustBooked />
  const address = getSchedulingUrlWrapper({ locale, user, env })
  return (
    <WebView
      ref={view}
      testID="calendly-webview"
      name={name}
      source={{ uri: address }}
      onAddress={shown => {
        if (shown.includes(BOOKED)) setBooked(true)
      }}
      onLoadEnd={hasLoaded => {
        if (!hasLoaded)
          captureMessage('The page for bookings is not loaded', { extra: { uri: withoutSecrets(address) } })
      }}
      loading={<CenteredActivityIndicator size="large" />}
      error={<ErrorOverlay onRefresh={() => view.current?.reload()} />}
    />
  )
}
