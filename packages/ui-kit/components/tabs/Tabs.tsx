import { arrowKeys } from '@zelto/platform/arrowKeys'
import { platformName } from '@zelto/platform/name'
import { type ReactNode } from 'react'
import { View } from 'react-native'
import { Box, Flex } from '../../core/layout'
import { spacing } from '../../core/tokens'
import { kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { Pressable } from '../Pressable'
import { BodyText } from '../text/Text'
import { TabsRoot, useTab } from './TabsRoot'

const TAB_LABEL = kitMessage('X/N7gm', 'Show contents for tab: {value}')

interface TabItem {
  /** The tab's name in the person's language. Screen readers say "Show contents for tab: Meals". No two tabs may share it. */
  value: string
  /** The text on the screen. */
  title: string
  /** Drawn only while the tab is selected. Its state is lost when another tab is selected. */
  children?: ReactNode
}

interface TriggerProps {
  value: string
  /** Grows to fill its row. */
  expand?: boolean
  children: (isSelected: boolean) => ReactNode
}

/** The part of a tab that is pressed. In a browser it belongs into a view with the role `tablist`. */
const Trigger = ({ value, expand = false, children }: TriggerProps) => {
  const { isSelected, select, tabId } = useTab(value)
  const { formatMessageAccessibility } = useZeltoIntl()
  return (
    <Pressable
      nativeID={tabId}
      accessibilityRole={platformName === 'web' ? 'tab' : 'button'}
      accessibilityLabel={formatMessageAccessibility([TAB_LABEL, { value }])}
      aria-selected={isSelected}
      expand={expand}
      onPress={select}
    >
      {children(isSelected)}
    </Pressable>
  )
}

/** The title of a tab, with a bar below it. */
const Heading = ({ isSelected, item }: { isSelected: boolean; item: TabItem }) => (
  <>
    <Box padding={1}>
      <BodyText
        text={item.title}
        textAlign="center"
        color={isSelected ? 'blueBase' : 'black'}
        weight={isSelected ? 'bold' : 'regular'}
        // All tabs share one row, so their titles can't grow much with the font.
        maxFontSizeMultiplier={1.2}
      />
    </Box>
    <Box height={spacing(0.5)} backgroundColor={isSelected ? 'blueBase' : 'gray300'} />
  </>
)

/** What belongs to a tab. Nothing is drawn while another tab is selected. */
const Content = ({ value, children }: { value: string; children?: ReactNode }) => {
  const { isSelected, tabId } = useTab(value)
  return isSelected ? (
    <View role="tabpanel" aria-labelledby={tabId}>
      {children}
    </View>
  ) : null
}

interface TabsProps {
  items?: readonly TabItem[]
  /** The `value` of the tab that is selected at first. By default that is the first tab. */
  defaultValue?: string
}

/** A row of tabs of equal width, and below it the content of the selected one. Without items nothing is drawn. */
export const Tabs = Object.assign(
  ({ items = [], defaultValue = items[0]?.value }: TabsProps) =>
    items.length > 0 && (
      <TabsRoot defaultValue={defaultValue}>
        <Box>
          {/* Aligned at the end, so that the bars form one line also below titles with several lines. */}
          <Flex
            role="tablist"
            {...arrowKeys('tab')}
            align="flex-end"
            childrenGrow={1}
            childrenShrink={1}
            childrenBasis={1}
          >
            {items.map(item => (
              <Trigger key={item.value} value={item.value}>
                {isSelected => <Heading isSelected={isSelected} item={item} />}
              </Trigger>
            ))}
          </Flex>
          {items.map(({ value, children }) => (
            <Content key={value} value={value}>
              {children}
            </Content>
          ))}
        </Box>
      </TabsRoot>
    ),
  { Root: TabsRoot, Trigger, Heading, Content },
)
