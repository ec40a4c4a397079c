import { moveFocus } from '@zelto/platform/keyboardFocus'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { groupGuidance, type GuidanceGroup, type NextScreen } from './groupGuidance'
import { useContentFade } from './useContentFade'
import { ZMSyncScreenSafetyFeedbackLanding } from './ZMSyncScreenSafetyFeedbackLanding'
import { ZMSyncScreenSuccess, type ZMSyncScreenSuccessProps } from './ZMSyncScreenSuccess'

const styles = StyleSheet.create({ page: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } })

interface GuidanceProps {
  group: GuidanceGroup
  /** The person's answer to the question of the group's first page. Undefined until then, and if it asks nothing. */
  answer: boolean | undefined
  nextScreen: NextScreen
}

const Guidance = ({ group, answer, nextScreen }: GuidanceProps) => {
  const { Page, yes: PageAfterYes, no: PageAfterNo, values } = group
  const PageAfterAnswer = answer ? PageAfterYes : PageAfterNo
  if (answer !== undefined && PageAfterAnswer) return <PageAfterAnswer nextScreen={nextScreen} />
  return <Page {...{ values, nextScreen }} />
}

interface Props extends Omit<ZMSyncScreenSuccessProps, 'safetyFeedback' | 'onNextPress'> {
  feedbackList: SafetyFeedbackItem[]
  /** Called once the person has gone through all guidance, or at once if there is none. */
  onGuidanceEnd?: () => void
}

/**
 * Leads through the guidance for readings that are too low or too high. The order is: a page that announces the guidance, the
 * guidance for each group of readings, and the list of all readings.
 */
export const ZMSyncScreenSafetyFeedback = ({ feedbackList, onGuidanceEnd, ...successProps }: Props) => {
  const [groups] = useState(() => groupGuidance(feedbackList))
  // -1 stands for the page before the first group, and `groups.length` for the list of all readings.
  const [{ groupIndex, answer }, setPosition] = useState<{ groupIndex: number; answer?: boolean }>({
    groupIndex: -1,
  })

  const { fade, style } = useContentFade()
  const isFading = useRef(false)
  /** Called by the button of each page. With an answer, the page that follows from it is next; otherwise the next group is. */
  const nextScreen: NextScreen = givenAnswer => {
    // A second press must not skip a page.
    if (isFading.current) return
    isFading.current = true
    const nextPosition =
      givenAnswer === undefined ? { groupIndex: groupIndex + 1 } : { groupIndex, answer: givenAnswer }
    fade({
      onHidden: () => setPosition(nextPosition),
      onShown: () => {
        isFading.current = false
      },
    })
  }

  // The pressed button disappears with its page, so the focus moves to the next page.
  const page = useRef<View>(null)
  useEffect(() => {
    if (groupIndex >= 0) moveFocus(page.current)
  }, [groupIndex, answer])

  const hasEnded = groups.length === 0 || groupIndex >= groups.length
  const reportEnd = useEffectEvent(() => onGuidanceEnd?.())
  useEffect(() => {
    if (hasEnded) reportEnd()
  }, [hasEnded])

  if (groups.length === 0) return <ZMSyncScreenSuccess {...successProps} />
  const group = groups[groupIndex]
  return (
    <Animated.View style={[styles.page, style]}>
      {/* With another `key` for each page, none begins with the answer or the scroll position of the previous one. */}
      <View key={`${groupIndex} ${answer}`} ref={page} collapsable={false} tabIndex={-1} style={styles.page}>
        {groupIndex < 0 && (
          <ZMSyncScreenSafetyFeedbackLanding
            readingsLength={successProps.readings.length}
            nextScreen={nextScreen}
          />
        )}
        {group && <Guidance {...{ group, answer, nextScreen }} />}
        {hasEnded && <ZMSyncScreenSuccess {...successProps} safetyFeedback={feedbackList} />}
      </View>
    </Animated.View>
  )
}
