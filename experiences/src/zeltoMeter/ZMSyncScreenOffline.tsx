import { messages } from '@zelto/translations/messages'
import { MeterRing, MeterText, MeterTitle } from './MeterHeader'
import { BottomBar, BottomButton, MeterColumn, MeterScreen } from './MeterScreen'
import { useSinglePress } from './useSinglePress'

/** Says that the readings will be sent later. */
export const ZMSyncScreenOffline = ({ onExit }: { onExit: () => void }) => {
  const exit = useSinglePress(onExit)
  return (
    <MeterScreen onClose={exit}>
      <MeterColumn>
        <MeterRing percentDone={0} statusIcon="error" />
        <MeterTitle message={messages.syncOfflineTitle} />
        <MeterText message={messages.syncOfflineDescription} />
      </MeterColumn>
      <BottomBar>
        <BottomButton appearance="outline" labelMessage={messages.close} onPress={exit} />
      </BottomBar>
    </MeterScreen>
  )
}
