/*
 * Shows an empty ring with an error icon, two fixed texts and two ways to close the screen. Its
 * only input is the exit callback, and it keeps no progress of its own.
 */
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { BottomButton, BottomButtons } from './BottomButtons'
import { InnerContainer, MeterScreen } from './MeterScreen'
import { MeterText, MeterTitle } from './meterTexts'
import { ZMCircle } from './ZMCircle'

/** Shown after a sync without a connection. Says that the readings will be sent later. */
export const ZMSyncScreenOffline = ({ onExit }: { onExit: () => void }) => {
  // Wrapped once and shared, so that the close button at the top and the one at the bottom go
  // through the same handler.
  const exit = useSinglePress(onExit)
  return (
    <MeterScreen onClose={exit}>
      <InnerContainer>
        <ZMCircle percentDone={0} statusIcon="error" />
        <MeterTitle message={messages.syncOfflineTitle} />
        <MeterText message={messages.syncOfflineDescription} />
      </InnerContainer>
      <BottomButtons>
        <BottomButton appearance="outline" labelMessage={messages.close} onPress={exit} />
      </BottomButtons>
    </MeterScreen>
  )
}
