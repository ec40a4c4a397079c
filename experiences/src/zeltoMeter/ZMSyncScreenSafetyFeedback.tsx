import { moveFocus } from '@zelto/platform/keyboardFocus'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { groupGuidance } from './groupGuidance'
import { useContentFade } from './useContentFade'
import { ZMSyncScreenSafetyFeedbackLanding } from './ZMSyncScreenSafetyFeedbackLanding'
import { ZMSyncScreenSuccess, type ZMSyncScreenSuccessProps } from './ZMSyncScreenSuccess'

const styles = StyleSheet.create({ page: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } })

interface Props extends Omit<ZMSyncScreenSuccessProps, 'safetyFeedback' | 'onNextPress'> {
  feedbackList: SafetyFeedbackItem[]
  /** Called once the person has gone through all guidance. */
  onGuidanceEnd?: () => void
}

/** Guides through the readings that need it, and ends with all readings. */
export const ZMSyncScreenSafetyFeedback = ({ feedbackList, onGuidanceEnd, ...success }: Props) => {
  const [groups] = useState(() => groupGuidance(feedbackList))
  // The landing stands before the first group, all readings after the last one.
  const [{ index, answer }, setPlace] = useState<{ index: number; answer?: boolean }>({ index: -1 })
  const { fade, style } = useContentFade()
  const isMoving = useRef(false)
  const nextScreen = (given?: boolean) => {
    if (isMoving.current) return
    isMoving.current = true
    fade(
      () => setPlace(given === undefined ? { index: index + 1 } : { index, answer: given }),
      () => (isMoving.current = false),
    )
  }

  // The pressed button has gone, and the focus with it.
  const page = useRef<View>(null)
  useEffect(() => {
    if (index >= 0) moveFocus(page.current)
  }, [index, answer])

  const hasEnded = index >= groups.length || !groups.length
  const endGuidance = useEffectEvent(() => onGuidanceEnd?.())
  useEffect(() => {
    if (hasEnded) endGuidance()
  }, [hasEnded])

  const content = () => {
    const group = groups[index]
    if (!group)
      return index < 0 ? (
        <ZMSyncScreenSafetyFeedbackLanding readingsLength={success.readings.length} nextScreen={nextScreen} />
      ) : (
        <ZMSyncScreenSuccess {...success} safetyFeedback={feedbackList} />
      )
    const { Page, yes: WithSymptoms, no: WithoutSymptoms, values } = group
    const Answered = answer ? WithSymptoms : WithoutSymptoms
    if (answer !== undefined && Answered) return <Answered nextScreen={nextScreen} />
    return <Page {...{ values, nextScreen }} />
  }
  if (!groups.length) return <ZMSyncScreenSuccess {...success} />
  return (
    <Animated.View style={[styles.page, style]}>
      {/* Each page begins without an answer, and at its top. */}
      <View key={`${index} ${answer}`} ref={page} collapsable={false} tabIndex={-1} style={styles.page}>
        {content()}
      </View>
    </Animated.View>
  )
}
