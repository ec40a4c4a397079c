/*
 * Fills the card of the blood meter with a caption and a button that logs the press and then opens
 * the connecting modal. `MeterRow` shows it when the meter can't be synced, unless the pairing
 * callout already offers the same button.
 */
import { Button } from '@zelto/components/buttons/Button'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { tID } from '@zelto/utils/testId'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { navigateToZeltoMeterConnectingModal } from '../../../navigation/modals'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { METER_BUTTON_HEIGHT, ZeltoMeterSegment } from './ZeltoMeterSegment'

/** For patients without a paired blood meter: a button that pairs one. */
export const ZeltoMeterPair = () => {
  const pair = useSinglePress(() => {
    logClickEvent(ClickableElement.PairingButton, getCommonProperties(TODAY_SCREEN_ID))
    // `ZeltoMeterSync` opens the same modal with 'sync', so `operation` is what tells the two
    // apart.
    void navigateToZeltoMeterConnectingModal({ operation: 'pair' })
  })
  // The card takes its caption as a string, so the message is turned into text here.
  return (
    <ZeltoMeterSegment caption={useMessageText(messages.meterStatusNotPaired)}>
      <Button
        intent="secondary"
        size="small"
        labelMessage={messages.pairMeter}
        style={{ minHeight: METER_BUTTON_HEIGHT }}
        onPress={pair}
        testID={tID('ZeltoMeterPair-PairButton')}
      />
    </ZeltoMeterSegment>
  )
}
