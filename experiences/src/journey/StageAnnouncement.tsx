import { ModalHalfColor } from '@zelto/components/notices/ModalHalfColor'
import { ConfettiOverlay } from '@zelto/components/progress/ConfettiOverlay'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { PartyBalloonIcon } from '@zelto/icons/handDrawnIcons'
import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { messages } from '@zelto/translations/messages'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'
import { type Announcement } from './useCongratulation'

interface Props {
  /** What is announced now, if anything. */
  announcement?: Announcement
  nextStage?: TreatmentJourneyStage
  /** Called when the patient closes the modal, or when the confetti has fallen. */
  onClose: () => void
}

/**
 * Celebrates a finished stage of the treatment journey: with a modal that names the next stage, or after the last one with
 * confetti. If the phone is set to reduce motion, there is no confetti.
 */
export const StageAnnouncement = ({ announcement, nextStage, onClose }: Props) => {
  const isAnimated = shouldAnimate()
  const nextStageText = useMessageText(messages.nextStageDescription, {
    TITLE: useMessageText(nextStage?.title),
  })
  return (
    <>
      <ConfettiOverlay
        isVisible={announcement === 'journeyComplete' && isAnimated}
        onAnimationComplete={onClose}
      />
      <ModalHalfColor
        isVisible={announcement === 'nextStage'}
        onClose={onClose}
        titleMessage={messages.nextStageCongrats}
        descriptionMessage={nextStageText}
        image={<PartyBalloonIcon />}
        primaryButton={{ message: messages.continue, onPress: onClose }}
        overlayComponent={<ConfettiOverlay isVisible={isAnimated} />}
      />
    </>
  )
}
