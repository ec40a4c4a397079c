import { arrowKeys } from '@zelto/platform/arrowKeys'
import { designTokens } from '@zelto/tokens/designTokens'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { getMessageId, type CatalogMessage } from '@zelto/utils/zeltoMessage'
import { type ComponentType, Fragment, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { NavBarItem, type TabLook } from './NavBarItem'
import { ScrollArrow } from './ScrollArrow'
import { useTabScroll } from './useTabScroll'

const styles = StyleSheet.create({
  scrollable: { flexDirection: 'row', alignItems: 'center' },
  bottomBorder: { borderBottomWidth: 2, borderBottomColor: designTokens.primitives.color.carbonGray600 },
  scrollView: { flexGrow: 0 },
  tabs: { flexDirection: 'row', alignItems: 'flex-start' },
})

export interface NavBarProps extends TabLook {
  /** The labels of the tabs. Each tab is identified by the id of its message. */
  navItems: CatalogMessage[]
  /** Called when the person presses a tab. */
  onChangeTab: (id: string) => void
  /**
   * The tab that the caller selects. The person can then select another one, until the caller passes another id or other tabs. If no
   * tab has this id, none is selected. By default, the first tab is selected at first.
   */
  initialSelectedTabId?: string
  /** Drawn between two tabs. */
  spacer?: ComponentType
  /** Adds an arrow on each side if the tabs don't fit. */
  showScrollButtons?: boolean
  /** Adds space before the first tab and after the last one. */
  padSides?: boolean
  /** Adds a line below the tabs if they don't fit. */
  bottomBorder?: boolean
  /** Every change of this value, also the one back to false, scrolls to the first tab. */
  resetNavBar?: boolean
}

/** A row of tabs, which scrolls if they don't fit. */
export const NavBar = ({
  navItems,
  onChangeTab,
  initialSelectedTabId: callerTabId,
  spacer: Spacer,
  showScrollButtons = true,
  padSides = false,
  bottomBorder = false,
  resetNavBar = false,
  ...look
}: NavBarProps) => {
  const ids = navItems.map(getMessageId)
  const [chosenId, setChosenId] = useState(callerTabId ?? ids[0]!)
  const scroll = useTabScroll({
    tabCount: ids.length,
    showScrollButtons,
    spaceBefore: padSides ? 15 : 0,
    resetNavBar,
  })

  // The caller's tab replaces the person's choice when the caller passes other ids. They are compared as a text, because a new
  // array with the same tabs must not undo the choice.
  const callerIds = [callerTabId, ...ids].join('\n')
  const [lastCallerIds, setLastCallerIds] = useState('')
  if (callerTabId && callerIds !== lastCallerIds) {
    setLastCallerIds(callerIds)
    setChosenId(callerTabId)
    if (ids.includes(callerTabId)) scroll.setStartIndex(ids.indexOf(callerTabId))
  }

  // The chosen tab may be missing among new tabs. If the caller has chosen it, no tab is selected then, or else the first one.
  const selectedId = ids.includes(chosenId) || callerTabId ? chosenId : ids[0]

  const tabOptions = ids.map(id => ({ value: id }))
  return (
    <View style={scroll.isScrollable && [styles.scrollable, bottomBorder && styles.bottomBorder]}>
      {scroll.hasArrows && <ScrollArrow direction="back" {...scroll.backArrow} />}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        {...scroll.scrollViewProps}
        style={styles.scrollView}
      >
        <View ref={scroll.row} role="tablist" {...arrowKeys('tab')} style={styles.tabs}>
          {navItems.map((item, index) => (
            <Fragment key={ids[index]}>
              {index > 0 && Spacer && <Spacer />}
              <NavBarItem
                {...look}
                ref={tab => {
                  scroll.tabs.current[index] = tab
                }}
                tabIndex={radioTabIndex(tabOptions, selectedId, index)}
                item={item}
                index={index}
                length={navItems.length}
                selected={ids[index] === selectedId}
                onPress={() => {
                  setChosenId(ids[index]!)
                  onChangeTab(ids[index]!)
                }}
                padFirstAndLast={padSides}
              />
            </Fragment>
          ))}
        </View>
      </ScrollView>
      {scroll.hasArrows && <ScrollArrow direction="forward" {...scroll.forwardArrow} />}
    </View>
  )
}
