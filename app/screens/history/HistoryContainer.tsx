import { SubTabGroup } from '@zelto/components/tabs/SubTabGroup'
import { SubTabItem } from '@zelto/components/tabs/SubTabItem'
import { Heading2 } from '@zelto/components/text/textFamily'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ViewableElement } from '../../analytics/elements'
import { getCommonProperties, logViewedEvent } from '../../analytics/events'
import { Pager } from '../../components/layout/Pager'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { HISTORY_SCREEN_ID } from '../../navigation/screenIds'
import { DailyPage } from './DailyPage'
import { GraphPage } from './GraphPage'
import { HISTORY_SEGMENTS, type HistorySegment } from './historySegments'
import { useSegmentLoads } from './useSegmentLoads'

const styles = StyleSheet.create({
  heading: { ...FontWeight.semibold, fontSize: FontSize[6], textAlign: 'center', marginVertical: Space[5] },
  tabs: { alignSelf: 'center' },
})

interface SubTabsProps {
  segment: HistorySegment
  setSegment: (segment: HistorySegment) => void
}

const HistorySubTabs = ({ segment, setSegment }: SubTabsProps) => (
  <ScreenWidth style={styles.tabs}>
    <SubTabGroup>
      {HISTORY_SEGMENTS.map(({ value, title }) => (
        <SubTabItem
          key={value}
          message={title}
          isSelected={value === segment}
          onPress={() => setSegment(value)}
        />
      ))}
    </SubTabGroup>
  </ScreenWidth>
)

/**
 * A request of another screen to switch to one of the pages. Each request has to be a new object. So the same page can be requested
 * again, after the person has switched to another one.
 */
export interface HistoryPageSwitch {
  segment: HistorySegment
}

/**
 * Everything that a patient has measured, on three pages side by side: the graphs of all time, those of the past month, and a list.
 * The screen exists before it is first opened, so `pageSwitch` always changes after the first render.
 */
export const HistoryContainer = ({ pageSwitch }: { pageSwitch?: HistoryPageSwitch }) => {
  const [segment, setSegment] = useState<HistorySegment>('daily')
  // False while a finger selects dates in a graph. Then neither the page nor the pager must scroll.
  const [isScrollEnabled, setScrollIsEnabled] = useState(true)
  useSegmentLoads(segment)

  const [lastSwitch, setLastSwitch] = useState(pageSwitch)
  if (pageSwitch !== lastSwitch) {
    setLastSwitch(pageSwitch)
    if (HISTORY_SEGMENTS.some(({ value }) => value === pageSwitch?.segment)) setSegment(pageSwitch!.segment)
  }

  const lastSegment = useRef(segment)
  useEffect(() => {
    if (segment === 'daily' && lastSegment.current !== 'daily')
      logViewedEvent(ViewableElement.DailyHistory, getCommonProperties(HISTORY_SCREEN_ID))
    lastSegment.current = segment
  }, [segment])

  const scrolling = { isScrollEnabled, setScrollIsEnabled }
  return (
    <>
      <Heading2 message={messages.history} style={styles.heading} />
      <HistorySubTabs segment={segment} setSegment={setSegment} />
      <Pager
        page={HISTORY_SEGMENTS.findIndex(({ value }) => value === segment)}
        onPageChange={page => setSegment(HISTORY_SEGMENTS[page]!.value)}
        isSwipeable={isScrollEnabled}
      >
        {/* In the order of `HISTORY_SEGMENTS`. */}
        <GraphPage timeframe="all" {...scrolling} />
        <GraphPage timeframe="month" {...scrolling} />
        <DailyPage />
      </Pager>
    </>
  )
}
