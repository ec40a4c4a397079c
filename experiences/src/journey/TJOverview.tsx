import { Callout } from '@zelto/components/notices/Callout'
import { ModalHalfColor } from '@zelto/components/notices/ModalHalfColor'
import { ConfettiOverlay } from '@zelto/components/progress/ConfettiOverlay'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { MountainSuccessIcon, PartyBalloonIcon, PhoneHelpIcon } from '@zelto/icons/handDrawnIcons'
import { hasMotion } from '@zelto/platform/animationDuration/hasMotion'
import { Path, Svg } from '@zelto/platform/drawing'
import { messages } from '@zelto/translations/messages'
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { JourneyFeedback, type JourneyFeedbackProps } from './JourneyFeedback'
import { isStageComplete } from './progress'
import { DONE_COLOR, OPEN_COLOR, ROW_GAP, timelinePath } from './timelinePath'
import { TJOverviewRow } from './TJOverviewRow'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'
import { useCongratulation } from './useCongratulation'
import { isMirrored, useTimelineLayout } from './useTimelineLayout'

/** How far below the top of the screen the finished stage stands. */
const SPACE_ABOVE = 200

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 25, paddingBottom: 75, gap: 25 },
  timeline: { gap: ROW_GAP },
  paths: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})

interface Props extends JourneyFeedbackProps {
  /** With the patient's progress in it. At least one. */
  stageList: TreatmentJourneyStage[]
  onStagePressed: (stage: TreatmentJourneyStage) => void
  /** A stage was just finished. */
  isCongratulating: boolean
  hasDismissedCallout: boolean
  onDismissCallout: () => void
}

/** The whole treatment journey: its stages along a path, which is green as far as the patient has come. */
export const TJOverview = ({
  stageList,
  onStagePressed,
  isCongratulating,
  hasDismissedCallout,
  onDismissCallout,
  ...feedback
}: Props) => {
  const scrollView = useRef<ScrollView>(null)
  const [hasCallout, setCallout] = useState(!hasDismissedCallout)
  const [timelineTop, setTimelineTop] = useState(0)
  const { radiusOf, places, listenersFor } = useTimelineLayout(stageList.length)

  const isMoving = hasMotion()
  const congratulation = useCongratulation({
    stageList,
    isCongratulating,
    isLaidOut: stage => !!places[stage],
    scrollTo: stage => {
      const place = places[stage]
      if (!place) return
      scrollView.current?.scrollTo({ y: timelineTop + place.top - SPACE_ABOVE, animated: isMoving })
    },
  })
  const { finished, nextStage, isPathGreen } = congratulation
  const nextStageText = useMessageText(messages.nextStageDescription, {
    TITLE: useMessageText(nextStage?.title),
  })
  return (
    <View style={styles.screen}>
      {/* With `tabIndex` the keyboard can scroll it. */}
      <ScrollView
        ref={scrollView}
        tabIndex={0}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {hasCallout && (
          <Callout
            intent="success"
            icon={PhoneHelpIcon}
            title={messages.tjOverviewCalloutTitle}
            description={messages.tjOverviewCalloutDescription}
            primaryActionProps={{
              labelMessage: messages.tjOverviewCalloutButton,
              onPress: () => {
                setCallout(false)
                onDismissCallout()
              },
            }}
          />
        )}
        <View style={styles.timeline} onLayout={({ nativeEvent }) => setTimelineTop(nativeEvent.layout.y)}>
          <View style={styles.paths}>
            <Svg width="100%" height="100%" fill="none" strokeWidth={4}>
              {stageList.map((stage, index) => {
                const [from, to] = places.slice(index)
                const isPassed = stageList.slice(0, index + 1).every(isStageComplete)
                const isGreen = isPassed || (isPathGreen && index === finished)
                return (
                  from &&
                  to && (
                    <Path
                      key={stage.id}
                      d={timelinePath(from, to)}
                      stroke={isGreen ? DONE_COLOR : OPEN_COLOR}
                    />
                  )
                )
              })}
            </Svg>
          </View>
          {stageList.map((stage, index) => (
            <TJOverviewRow
              key={stage.id}
              stage={stage}
              radius={radiusOf(index)}
              isMirrored={isMirrored(index)}
              isFinished={index === finished}
              onPress={() => onStagePressed(stage)}
              {...listenersFor(index)}
            />
          ))}
        </View>
        {congratulation.isJourneyComplete && (
          <Callout
            intent="success"
            icon={MountainSuccessIcon}
            title={messages.tjJourneyCompleteCalloutTitle}
            description={messages.tjJourneyCompleteCalloutDescription}
          />
        )}
        <JourneyFeedback {...feedback} />
      </ScrollView>
      <ConfettiOverlay
        isVisible={congratulation.hasConfetti && isMoving}
        onAnimationComplete={congratulation.endConfetti}
      />
      <ModalHalfColor
        isVisible={congratulation.isNextStageAnnounced}
        onClose={congratulation.closeNextStage}
        titleMessage={messages.nextStageCongrats}
        descriptionMessage={nextStageText}
        image={<PartyBalloonIcon />}
        primaryButton={{ message: messages.continue, onPress: congratulation.closeNextStage }}
        overlayComponent={<ConfettiOverlay isVisible={isMoving} />}
      />
    </View>
  )
}
