import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { BottomBar, BottomButton } from './BottomBar'
import { MeterColumn, MeterScreen } from './MeterScreen'
import { MeterText, MeterTitle } from './meterTexts'
import { ZMCircle } from './ZMCircle'

/** Says that the readings will be sent later. */
export const ZMSyncScreenOffline = ({ onExit }: { onExit: () => void }) => {
  const exit = useSinglePress(onExit)
  return (
    <MeterScreen onClose={exit}>
      <MeterColumn>
        <ZMCircle percentDone={0} statusIcon="error" />
        <MeterTitle message={messages.syncOfflineTitle} />
        <MeterText message={messages.syncOfflineDescription} />
      </MeterColumn>
      <BottomBar>
        <BottomButton appearance="outline" labelMessage={messages.close} onPress={exit} />
      </BottomBar>
    </MeterScreen>
  )
}
