import { Callout } from '@zelto/components/notices/Callout'
import { GutterView } from '@zelto/theme/GutterView'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { showDialog } from '@zelto/utils/showDialog'
import { useEffect, useEffectEvent } from 'react'
import { zeltoMeterSetLastCalloutReminder } from '../../actions/meter/meterDates'
import { ClickableElement } from '../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import { navigateToZeltoMeterConnectingModal } from '../../navigation/modals'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { useDispatch, useSelector } from '../../store/hooks'
import { type CalloutReminder } from '../../store/meter'
import { selectShowPairDeviceCallout } from '../../store/slices/appPreferences'
import { selectUserHasZeltoMeterDevice } from '../../store/slices/user'
import { selectIsZeltoMeterPaired, selectLastCalloutReminder } from '../../store/slices/zeltoMeter'
import { type SectionProps } from './useSectionLoad'

const WEEK_MS = 604_800_000
/** How often the callout returns after the patient has declined. */
const MAX_RETURNS = 2

/** Whether the callout is due again: a week after the patient has declined for the first time, and for the second time. */
export const isOfferDueAgain = ({ dateUtc, count }: CalloutReminder, now = Date.now()) =>
  count <= MAX_RETURNS && dateUtc !== '' && now - Date.parse(dateUtc) > WEEK_MS

const logClick = (element: string) => logClickEvent(element, getCommonProperties('today_screen'))

/** A section of Today that offers to pair the blood meter, for patients who have one and haven't paired it yet. */
export const PairingCallout = ({ allLoaded, lastRefreshedAt }: SectionProps) => {
  const dispatch = useDispatch()
  const isOffered = useSelector(selectShowPairDeviceCallout)
  const hasMeter = useSelector(selectUserHasZeltoMeterDevice)
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  const lastDecline = useSelector(selectLastCalloutReminder)

  const offerAgainIfDue = useEffectEvent(() => {
    if (!isOffered && !isPaired && isOfferDueAgain(lastDecline)) dispatch(setShowPairDeviceCallout(true))
  })
  // Also at each refresh of Today, since the app may stay open for weeks.
  useEffect(() => offerAgainIfDue(), [isOffered, isPaired, lastDecline, lastRefreshedAt])

  const pair = useSinglePress(() => {
    void navigateToZeltoMeterConnectingModal({ operation: 'pair' })
    logClick(ClickableElement.PairingCallout)
  })
  const decline = () => {
    const count = lastDecline.count + 1
    logClick(ClickableElement.PairingCalloutCancel)
    // Also stores the current time. That has to come first: by the old time, the hidden callout could be due again at once.
    dispatch(zeltoMeterSetLastCalloutReminder(count))
    dispatch(setShowPairDeviceCallout(false))
    if (count > MAX_RETURNS)
      showDialog({
        title: messages.calloutReminderAlertTitle,
        message: messages.calloutReminderAlertDescription,
      })
  }

  if (!allLoaded || !isOffered || !hasMeter || isPaired) return null
  return (
    <GutterView fills={false}>
      <Callout
        intent="offer"
        title={messages.pairMeterCalloutTitle}
        description={messages.pairMeterCalloutDescription}
        primaryActionProps={{ labelMessage: messages.pairMeter, onPress: pair }}
        secondaryActionProps={{ labelMessage: messages.notNow, onPress: decline }}
      />
    </GutterView>
  )
}
