/*
 * Frames the caller's content with two buttons at the bottom, one for the daily history and one
 * for finishing. `MeterScreen` gets no `onClose` here, so the frame has no close button and is
 * left through these two.
 */
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type ReactNode } from 'react'
import { BottomButton, BottomButtons } from './BottomButtons'
import { InnerContainer, MeterScreen } from './MeterScreen'

/**
 * This button is on the left only while both fit into one line. With longer labels the row wraps,
 * and it comes above the other.
 */
export const LEFT_BUTTON_TESTID = 'ZMBluetoothInsight-HalfButton-secondary'
export const RIGHT_BUTTON_TESTID = 'ZMBluetoothInsight-HalfButton-onExit'

interface Props {
  onSecondary: () => void
  onExit: () => void
  children: ReactNode
}

/** The screen around an insight into the readings, which follows a sync. */
export const ZMBluetoothInsight = ({ onSecondary, onExit, children }: Props) => (
  <MeterScreen>
    <InnerContainer isCentred>{children}</InnerContainer>
    <BottomButtons>
      <BottomButton
        appearance="link"
        labelMessage={messages.viewDailyHistory}
        onPress={useSinglePress(onSecondary)}
        testID={LEFT_BUTTON_TESTID}
      />
      <BottomButton
        labelMessage={messages.done}
        onPress={useSinglePress(onExit)}
        testID={RIGHT_BUTTON_TESTID}
      />
    </BottomButtons>
  </MeterScreen>
)
