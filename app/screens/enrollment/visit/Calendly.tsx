/*
 * Shows one of three views: an error notice while a feature flag reports the service as down, the
 * app's confirmation once a booking is detected, or else the booking page in a web view. The web
 * view reports each address it opens, and that is how a booking is noticed.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CalendlyErrorNotification } from '@zelto/experiences/scheduling/CalendlyErrorNotification'
import { captureMessage } from '@zelto/platform/crashReporter'
import { withoutSecrets } from '@zelto/platform/links'
import { WebView, type WebViewHandle } from '@zelto/platform/webView'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { messages } from '@zelto/translations/enrollment'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { ScrollingColumn } from '../../../components/layout/ScrollingColumn'
import ErrorOverlay from '../../../components/notices/ErrorOverlay'
import { useFlags } from '../../../flags/useFlags'
import { useSelector } from '../../../store/hooks'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { selectEnrollmentPreferredLanguage, selectEnrollmentUser } from '../../../store/slices/enrollment'
import { getSchedulingUrlWrapper } from './getSchedulingUrlWrapper'
import { ProviderVisitConfirmation } from './ProviderVisitConfirmation'

const FLAGS = { isServiceDown: ['show_calendly_error', 'getBooleanFlag'] } as const

/** After a booking, the scheduling service opens a confirmation page with this text in its address. */
const CONFIRMATION_PATH = '/invitees/'

/**
 * The page of the scheduling service ("Calendly") where an applicant books a visit to a provider. After the booking, the app's
 * own confirmation takes its place.
 */
export const Calendly = () => {
  const user = useSelector(selectEnrollmentUser)
  const env = useSelector(selectUrlEnvironment)
  const locale = useSelector(selectEnrollmentPreferredLanguage)
  // `areLoaded` isn't read, so the booking page doesn't wait for the flag.
  const { flags } = useFlags(FLAGS)
  const pageName = useMessageText(messages.providerVideoVisit)
  const webView = useRef<WebViewHandle>(null)
  const [isBooked, setBooked] = useState(false)

  // The hooks all stand above this return, since React needs the same ones in each render.
  if (flags.isServiceDown)
    return (
      <ScrollingColumn>
        <View testID="calendly-error-notification">
          <CalendlyErrorNotification />
        </View>
      </ScrollingColumn>
    )
  // This state is needed because `ProviderVisit` loaded its answer before the booking and goes on
  // rendering this component.
  if (isBooked) return <ProviderVisitConfirmation isJustBooked />

  const bookingUrl = getSchedulingUrlWrapper({ locale, user, env })
  return (
    <WebView
      ref={webView}
      testID="calendly-webview"
      name={pageName}
      source={{ uri: bookingUrl }}
      onAddress={address => {
        // The slashes count: an address with "/invitees/abc" matches, one that ends in "/invitees"
        // doesn't. Further matches change nothing, as the state is already true.
        if (address.includes(CONFIRMATION_PATH)) setBooked(true)
      }}
      onLoadEnd={hasLoaded => {
        // Also called after a successful load, hence the check. The address is built from the
        // user's data, so it passes through `withoutSecrets` before it is reported.
        if (!hasLoaded)
          captureMessage('The page for bookings is not loaded', {
            extra: { uri: withoutSecrets(bookingUrl) },
          })
      }}
      loading={<CenteredActivityIndicator size="large" />}
      error={<ErrorOverlay onRefresh={() => webView.current?.reload()} />}
    />
  )
}
