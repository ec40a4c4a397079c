import { moveFocus } from '@zelto/platform/keyboardFocus'
import { useIsUsable } from '@zelto/platform/navigation'
import { LatePressShield } from '@zelto/platform/navigation/LatePressShield'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { groupGuidance, type NextScreen } from './groupGuidance'
import { GuidancePage } from './GuidancePage'
import { useContentFade } from './useContentFade'
import { ZMSyncScreenSafetyFeedbackLanding } from './ZMSyncScreenSafetyFeedbackLanding'
import { ZMSyncScreenSuccess, type ZMSyncScreenSuccessProps } from './ZMSyncScreenSuccess'

const styles = StyleSheet.create({ page: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } })

/** The pages in their order. There is a page of guidance for each group of readings, and another one after an answer. */
type Page =
  | { name: 'landing' }
  | { name: 'guidance'; groupIndex: number; answer?: boolean }
  | { name: 'readings' }

/** Returns the page of the next group, or the list of readings after the last group. */
const getPageAfter = (page: Page, groupCount: number): Page => {
  const groupIndex = page.name === 'guidance' ? page.groupIndex + 1 : 0
  return groupIndex < groupCount ? { name: 'guidance', groupIndex } : { name: 'readings' }
}

interface Props extends Omit<ZMSyncScreenSuccessProps, 'safetyFeedback' | 'onNextPress'> {
  feedbackList: SafetyFeedbackItem[]
  /**
   * Whether the first page says what to do at once, because glucose is low, or glucose or ketones are dangerously high. By default it
   * announces the guidance.
   */
  isUrgent?: boolean
  /** Called once the person has gone through all guidance, or at once if there is none. */
  onGuidanceEnd?: () => void
}

/**
 * Leads through the guidance for readings that are too low or too high. The order is: a page that announces the guidance, the
 * guidance for each group of readings, and the list of all readings.
 */
export const ZMSyncScreenSafetyFeedback = ({
  feedbackList,
  isUrgent,
  onGuidanceEnd,
  ...successProps
}: Props) => {
  const [groups] = useState(() => groupGuidance(feedbackList))
  const [page, setPage] = useState<Page>(isUrgent ? { name: 'guidance', groupIndex: 0 } : { name: 'landing' })

  const { fade, style } = useContentFade()
  const isFading = useRef(false)
  /** Called by the button of each page. An answer leads to another page of the same group. */
  const nextScreen: NextScreen = givenAnswer => {
    // A second press must not skip a page.
    if (isFading.current) return
    isFading.current = true
    const hasAnswer = page.name === 'guidance' && givenAnswer !== undefined
    const nextPage = hasAnswer ? { ...page, answer: givenAnswer } : getPageAfter(page, groups.length)
    fade({
      onHidden: () => setPage(nextPage),
      onShown: () => {
        isFading.current = false
      },
    })
  }

  // The pressed button disappears with its page, so the focus moves to the next page.
  const pageView = useRef<View>(null)
  useEffect(() => {
    if (page.name !== 'landing') moveFocus(pageView.current)
  }, [page])
  const isUsable = useIsUsable()

  const hasEnded = groups.length === 0 || page.name === 'readings'
  const reportEnd = useEffectEvent(() => onGuidanceEnd?.())
  useEffect(() => {
    if (hasEnded) reportEnd()
  }, [hasEnded])

  if (groups.length === 0) return <ZMSyncScreenSuccess {...successProps} />
  return (
    <Animated.View style={[styles.page, style]}>
      {/* With another `key` for each page, none begins with the answer or the scroll position of the previous one. */}
      <View key={JSON.stringify(page)} ref={pageView} collapsable={false} tabIndex={-1} style={styles.page}>
        {page.name === 'landing' && (
          <ZMSyncScreenSafetyFeedbackLanding
            readingsLength={successProps.readings.length}
            nextScreen={nextScreen}
          />
        )}
        {page.name === 'guidance' && (
          <GuidancePage group={groups[page.groupIndex]!} answer={page.answer} nextScreen={nextScreen} />
        )}
        {page.name === 'readings' && <ZMSyncScreenSuccess {...successProps} safetyFeedback={feedbackList} />}
        {/* A late press on what was there before must not skip this page. Those with guidance have their own shield. */}
        {isUsable && page.name === 'landing' && <LatePressShield staysWhilePressed />}
      </View>
    </Animated.View>
  )
}
