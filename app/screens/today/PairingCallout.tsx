import { Callout } from '@zelto/components/notices/Callout'
import { GutterView } from '@zelto/theme/GutterView'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { showDialog } from '@zelto/utils/showDialog'
import { useEffect } from 'react'
import { zeltoMeterSetLastCalloutReminder } from '../../actions/meter/zeltoMeterActions'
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
const MOST_REMINDERS = 2

/** The offer comes back a week after it was declined, but no more than twice. */
export const isOfferDueAgain = ({ dateUtc, count }: CalloutReminder, now = Date.now()) =>
  count <= MOST_REMINDERS && dateUtc !== '' && now - Date.parse(dateUtc) > WEEK_MS

const logClick = (element: string) => logClickEvent(element, getCommonProperties('today_screen'))

/** Offers people who have a blood meter to pair it. */
export const PairingCallout = ({ allLoaded }: SectionProps) => {
  const dispatch = useDispatch()
  const isOffered = useSelector(selectShowPairDeviceCallout)
  const hasMeter = useSelector(selectUserHasZeltoMeterDevice)
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  const reminder = useSelector(selectLastCalloutReminder)
  const pair = useSinglePress(() => {
    void navigateToZeltoMeterConnectingModal({ operation: 'pair' })
    logClick(ClickableElement.PairingCallout)
  })

  // Also checked each time that Today is refreshed, since time passes.
  useEffect(() => {
    if (!isOffered && !isPaired && isOfferDueAgain(reminder)) dispatch(setShowPairDeviceCallout(true))
  })

  if (!allLoaded || !isOffered || !hasMeter || isPaired) return null

  const decline = () => {
    const count = reminder.count + 1
    logClick(ClickableElement.PairingCalloutCancel)
    dispatch(setShowPairDeviceCallout(false))
    dispatch(zeltoMeterSetLastCalloutReminder(count))
    if (count > MOST_REMINDERS)
      showDialog({
        title: messages.calloutReminderAlertTitle,
        message: messages.calloutReminderAlertDescription,
      })
  }
  return (
    <GutterView fills={false}>
      <Callout
        intent="success"
        title={messages.pairMeterCalloutTitle}
        description={messages.pairMeterCalloutDescription}
        primaryActionProps={{ labelMessage: messages.pairMeter, onPress: pair }}
        secondaryActionProps={{ labelMessage: messages.notNow, onPress: decline }}
      />
    </GutterView>
  )
}
