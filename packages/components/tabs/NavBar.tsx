import { hasMotion } from '@zelto/platform/animationDuration/hasMotion'
import { arrowKeys } from '@zelto/platform/arrowKeys'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { getMessageId, type MessageRecord } from '@zelto/utils/zeltoMessage'
import { type ComponentType, Fragment, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { labelStyle } from '../buttons/buttonLook'
import { IconButton } from '../buttons/IconButton'
import { useTheme } from '../styled'
import { NavBarItem, type TabLook } from './NavBarItem'

const styles = StyleSheet.create({
  scrollable: { flexDirection: 'row', alignItems: 'center' },
  bottomBorder: { borderBottomWidth: 2, borderBottomColor: designTokens.primitives.color.carbonGray600 },
  list: { flexGrow: 0 },
  tabs: { flexDirection: 'row', alignItems: 'flex-start' },
})

const ARROWS = {
  back: { sign: '←', labelMessage: messages.previous },
  forward: { sign: '→', labelMessage: messages.next },
}

interface ArrowProps {
  to: keyof typeof ARROWS
  disabled: boolean
  onPress: () => void
}

const Arrow = ({ to, ...button }: ArrowProps) => {
  const { sign, labelMessage } = ARROWS[to]
  const look = { appearance: 'minimal', width: 44 } as const
  return (
    <IconButton
      {...look}
      {...button}
      labelMessage={labelMessage}
      icon={<Text style={labelStyle(useTheme(), look)}>{sign}</Text>}
    />
  )
}

export interface NavBarProps extends TabLook {
  /** The id of its message identifies a tab. */
  navItems: MessageRecord[]
  onChangeTab: (id: string) => void
  /** The first tab, unless it is given. A change selects another tab. */
  initialSelectedTabId?: string
  /** Stands between two tabs. */
  spacer?: ComponentType
  /** Arrows beside tabs that don't fit. */
  showScrollButtons?: boolean
  /** Keeps the first and the last tab away from the edges. */
  padSides?: boolean
  /** A line below tabs that don't fit. */
  bottomBorder?: boolean
  /** Each change scrolls back to the first tab. */
  resetNavBar?: boolean
}

/** A row of tabs, which scrolls if they don't fit. */
export const NavBar = ({
  navItems,
  onChangeTab,
  initialSelectedTabId,
  spacer: Spacer,
  showScrollButtons = true,
  padSides = false,
  bottomBorder = false,
  resetNavBar = false,
  ...look
}: NavBarProps) => {
  const ids = navItems.map(getMessageId)
  const [selectedId, setSelectedId] = useState(initialSelectedTabId ?? ids[0])
  // The tab that the arrows have brought to the start of the row.
  const [firstShown, setFirstShown] = useState(0)
  const [contentWidth, setContentWidth] = useState(0)
  const [visibleWidth, setVisibleWidth] = useState(0)
  const [offset, setOffset] = useState(0)
  const list = useRef<ScrollView>(null)
  const row = useRef<View>(null)
  const tabs = useRef<(View | null)[]>([])

  // A text, because callers may pass a new list with the same tabs.
  const given = [initialSelectedTabId, ...ids].join('\n')
  const [lastGiven, setLastGiven] = useState('')
  if (initialSelectedTabId && given !== lastGiven) {
    setLastGiven(given)
    setSelectedId(initialSelectedTabId)
    if (ids.includes(initialSelectedTabId)) setFirstShown(ids.indexOf(initialSelectedTabId))
  }

  const isScrollable = contentWidth > visibleWidth
  const hasArrows = isScrollable && showScrollButtons
  useEffect(() => list.current?.scrollTo({ x: 0, animated: hasMotion() }), [resetNavBar])
  useEffect(() => {
    if (row.current)
      tabs.current[firstShown]?.measureLayout(row.current, x =>
        list.current?.scrollTo({ x, animated: hasMotion() }),
      )
    // Arrows make the row shorter, so that it can scroll further.
  }, [firstShown, hasArrows])

  const choices = ids.map(value => ({ value }))
  const step = (by: number) => ids[firstShown + by] !== undefined && setFirstShown(firstShown + by)
  return (
    <View style={isScrollable && [styles.scrollable, bottomBorder && styles.bottomBorder]}>
      {hasArrows && <Arrow to="back" disabled={offset <= 0} onPress={() => step(-1)} />}
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEnabled={isScrollable}
        onContentSizeChange={setContentWidth}
        onLayout={({ nativeEvent }) => setVisibleWidth(nativeEvent.layout.width)}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => {
          const { x } = nativeEvent.contentOffset
          setOffset(x)
          if (x <= 0) setFirstShown(0)
        }}
        style={styles.list}
      >
        <View ref={row} role="tablist" {...arrowKeys('tab')} style={styles.tabs}>
          {navItems.map((item, index) => (
            <Fragment key={ids[index]}>
              {index > 0 && Spacer && <Spacer />}
              <NavBarItem
                {...look}
                ref={tab => {
                  tabs.current[index] = tab
                }}
                tabIndex={radioTabIndex(choices, selectedId, index)}
                item={item}
                index={index}
                length={navItems.length}
                selected={ids[index] === selectedId}
                setSelectedTabId={setSelectedId}
                onChangeTab={onChangeTab}
                padFirstAndLast={padSides}
              />
            </Fragment>
          ))}
        </View>
      </ScrollView>
      {/* Widths can be fractions. */}
      {hasArrows && (
        <Arrow to="forward" disabled={offset + visibleWidth >= contentWidth - 1} onPress={() => step(1)} />
      )}
    </View>
  )
}
