/*
 * Shows the tab components with few and many tabs, with and without arrows, and with content. The
 * kit's Tabs is imported under another name because a local wrapper for the navigation bar is
 * called Tabs. Only the sub-tabs keep their selection here; the other two get an initial tab and
 * no state from this page.
 */
import { PriorityIndicator } from '@zelto/components/progress/PriorityIndicator'
import { NavBar, type NavBarProps } from '@zelto/components/tabs/NavBar'
import { SubTabGroup } from '@zelto/components/tabs/SubTabGroup'
import { SubTabItem } from '@zelto/components/tabs/SubTabItem'
import { messages } from '@zelto/translations/messages'
import { Tabs as KitTabs } from '@zelto/ui-kit/components/tabs/Tabs'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({ wide: { width: '100%' }, gap: { width: 6 } })

/**
 * TABS begins with these three and adds four more, so the short and the long bar differ only in
 * what follows.
 */
const FEW_TABS = [messages.today, messages.history, messages.more]
const TABS = [
  ...FEW_TABS,
  messages.coaching,
  messages.community,
  messages.searchArticlesAndRecipes,
  messages.yourTreatmentJourney,
]

/**
 * Each meal serves as value, title and content of a kit tab, so the names must differ from each
 * other. The last is long to show a wide tab.
 */
const MEALS = ['Desayuno', 'Almuerzo', 'Cena para toda la familia']

/**
 * The given props follow the defaults, so navItems={FEW_TABS} replaces the long list. A change of
 * tab is reported to a function that ignores it.
 */
const Tabs = (props: Partial<NavBarProps>) => (
  <View style={styles.wide}>
    <NavBar navItems={TABS} onChangeTab={() => {}} {...props} />
  </View>
)

/**
 * Holds the index of the selected tab, so exactly one is selected at a time. The second tab alone
 * gets an indicator; for the others the expression yields false.
 */
const SubTabs = () => {
  const [selected, setSelected] = useState(0)
  return (
    <View style={styles.wide}>
      <SubTabGroup>
        {[messages.today, messages.history, messages.courseActivitiesHeaderTitle].map((message, index) => (
          <SubTabItem
            key={message.id}
            message={message}
            isSelected={index === selected}
            iconAfter={index === 1 && <PriorityIndicator />}
            onPress={() => setSelected(index)}
          />
        ))}
      </SubTabGroup>
    </View>
  )
}

/**
 * The kit's tabs open on MEALS[1], which is Almuerzo. The default has to equal the value of one of
 * the items, and taking both from MEALS ensures that.
 */
export const tabs: Page = {
  title: 'Tabs',
  largestFont: 1.2,
  samples: {
    'NavBar: tabs that fit, tabs that do not': () => (
      <>
        <Tabs navItems={FEW_TABS} />
        <Tabs bottomBorder />
      </>
    ),
    'NavBar as on Discover: without arrows': () => (
      <Tabs
        intent="primary"
        padSides
        showScrollButtons={false}
        initialSelectedTabId="coaching"
        spacer={() => <View style={styles.gap} />}
      />
    ),
    'SubTabGroup with SubTabItem': () => <SubTabs />,
    'Tabs of the kit, with their content': () => (
      <View style={styles.wide}>
        <KitTabs
          defaultValue={MEALS[1]}
          items={MEALS.map(meal => ({ value: meal, title: meal, children: <BodyText text={meal} /> }))}
        />
      </View>
    ),
  },
}
