import { arrowKeys } from '@zelto/platform/arrowKeys'
import { platformName } from '@zelto/platform/name'
import { noop } from '@zelto/utils/noop'
import { createContext, type ReactNode, useContext, useId, useMemo, useState } from 'react'
import { View } from 'react-native'
import { Box, Flex } from '../../core/layout'
import { spacing } from '../../core/tokens'
import { kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { Pressable } from '../Pressable'
import { BodyText } from '../text/Text'

const TAB_LABEL = kitMessage('X/N7gm', 'Show contents for tab: {value}')

interface TabItem {
  /** Identifies the tab. */
  value: string
  title: string
  /** Shown while the tab is selected. */
  children?: ReactNode
}

interface TabsState {
  id: string
  selectedValue?: string
  updateValue: (value: string) => void
}

// Outside of a root no tab is selected.
const TabsContext = createContext<TabsState>({ id: '', updateValue: noop })

/** By this id the content of a tab refers to the tab as its name. */
const tabId = ({ id }: TabsState, value: string) => `${id}${encodeURIComponent(value)}`

interface RootProps {
  /** The tab that is selected at first. A later change has no effect. */
  defaultValue?: string
  children?: ReactNode
}

const Root = ({ defaultValue, children }: RootProps) => {
  const id = useId()
  const [selectedValue, updateValue] = useState(defaultValue)
  const state = useMemo(() => ({ id, selectedValue, updateValue }), [id, selectedValue])
  return <TabsContext value={state}>{children}</TabsContext>
}

interface TriggerProps {
  value: string
  /** Grows to fill its row. */
  expand?: boolean
  children: (isSelected: boolean) => ReactNode
}

/** In a browser it is a tab, which belongs into a view with the role `tablist`. */
const Trigger = ({ value, expand = false, children }: TriggerProps) => {
  const state = useContext(TabsContext)
  const isSelected = state.selectedValue === value
  return (
    <Pressable
      nativeID={tabId(state, value)}
      accessibilityRole={platformName === 'web' ? 'tab' : 'button'}
      accessibilityLabel={useZeltoIntl().formatMessageAccessibility([TAB_LABEL, { value }])}
      aria-selected={isSelected}
      expand={expand}
      onPress={() => state.updateValue(value)}
    >
      {children(isSelected)}
    </Pressable>
  )
}

const Heading = ({ isSelected, item }: { isSelected: boolean; item: TabItem }) => (
  <>
    <Box padding={1}>
      <BodyText
        text={item.title}
        textAlign="center"
        color={isSelected ? 'blueBase' : 'black'}
        weight={isSelected ? 'bold' : 'regular'}
        // The tabs share one row.
        maxFontSizeMultiplier={1.2}
      />
    </Box>
    <Box height={spacing(0.5)} backgroundColor={isSelected ? 'blueBase' : 'gray300'} />
  </>
)

const Content = ({ value, children }: { value: string; children?: ReactNode }) => {
  const state = useContext(TabsContext)
  return state.selectedValue === value ? (
    <View role="tabpanel" aria-labelledby={tabId(state, value)}>
      {children}
    </View>
  ) : null
}

interface TabsProps {
  items?: readonly TabItem[]
  /** The first tab, unless it is given. */
  defaultValue?: string
}

/** Tabs that share the width of a row, above the content of the selected one. */
export const Tabs = Object.assign(
  ({ items = [], defaultValue = items[0]?.value }: TabsProps) =>
    items.length > 0 && (
      <Root defaultValue={defaultValue}>
        <Box>
          {/* Titles may take several lines: the bars below them stay in one. */}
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
                {isSelected => <Heading {...{ isSelected, item }} />}
              </Trigger>
            ))}
          </Flex>
          {items.map(({ value, children }) => (
            <Content key={value} value={value}>
              {children}
            </Content>
          ))}
        </Box>
      </Root>
    ),
  { Root, Trigger, Heading, Content },
)
