import { Callout } from '@zelto/components/notices/Callout'
import { MountainSuccessIcon, PhoneHelpIcon } from '@zelto/icons/handDrawnIcons'
import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { messages } from '@zelto/translations/messages'
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { JourneyFeedback, type JourneyFeedbackProps } from './JourneyFeedback'
import { StageAnnouncement } from './StageAnnouncement'
import { ROW_GAP } from './timelinePath'
import { TimelinePaths } from './TimelinePaths'
import { TJOverviewRow } from './TJOverviewRow'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'
import { useCongratulation } from './useCongratulation'
import { isMirrored, useTimelineLayout } from './useTimelineLayout'

/** The distance from the top of the screen at which a finished stage is shown. */
const SPACE_ABOVE_FINISHED_STAGE = 200

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 25, paddingBottom: 75, gap: 25 },
  timeline: { gap: ROW_GAP },
})

interface Props extends JourneyFeedbackProps {
  /** At least one stage. `markJourneyProgress` has marked the patient's progress in them. */
  stageList: TreatmentJourneyStage[]
  onStagePressed: (stage: TreatmentJourneyStage) => void
  /**
   * Set when the patient has just finished a stage, which the page then celebrates. Reset it when `stageList` has the new
   * progress.
   */
  isCongratulating: boolean
  /** Whether the patient has closed the callout that explains the page. */
  hasDismissedCallout: boolean
  onDismissCallout: () => void
}

/** The whole treatment journey: a timeline with its stages, which shows how far the patient has come. */
export const TJOverview = ({
  stageList,
  onStagePressed,
  isCongratulating,
  hasDismissedCallout,
  onDismissCallout,
  ...feedback
}: Props) => {
  const scrollView = useRef<ScrollView>(null)
  const [isCalloutShown, setCalloutShown] = useState(!hasDismissedCallout)
  const [timelineTop, setTimelineTop] = useState(0)
  const { getRadius, positions, getListeners } = useTimelineLayout(stageList.length)

  const congratulation = useCongratulation({
    stageList,
    isCongratulating,
    isLaidOut: stageIndex => !!positions[stageIndex],
    scrollTo: stageIndex => {
      const rowTop = timelineTop + positions[stageIndex]!.top
      scrollView.current?.scrollTo({ y: rowTop - SPACE_ABOVE_FINISHED_STAGE, animated: shouldAnimate() })
    },
  })
  return (
    <View style={styles.screen}>
      {/* With a `tabIndex`, the view can be scrolled by the keyboard. */}
      <ScrollView
        ref={scrollView}
        tabIndex={0}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {isCalloutShown && (
          <Callout
            intent="success"
            icon={PhoneHelpIcon}
            title={messages.tjOverviewCalloutTitle}
            description={messages.tjOverviewCalloutDescription}
            primaryActionProps={{
              labelMessage: messages.tjOverviewCalloutButton,
              onPress: () => {
                setCalloutShown(false)
                onDismissCallout()
              },
            }}
          />
        )}
        <View style={styles.timeline} onLayout={({ nativeEvent }) => setTimelineTop(nativeEvent.layout.y)}>
          <TimelinePaths
            stageList={stageList}
            positions={positions}
            greenStageIndex={congratulation.greenStageIndex}
          />
          {stageList.map((stage, index) => (
            <TJOverviewRow
              key={stage.id}
              stage={stage}
              radius={getRadius(index)}
              isMirrored={isMirrored(index)}
              isJustFinished={index === congratulation.finishedStageIndex}
              onPress={() => onStagePressed(stage)}
              {...getListeners(index)}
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
      <StageAnnouncement
        announcement={congratulation.openAnnouncement}
        nextStage={congratulation.nextStage}
        onClose={congratulation.closeAnnouncement}
      />
    </View>
  )
}
