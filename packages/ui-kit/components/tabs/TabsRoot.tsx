import { noop } from '@zelto/utils/noop'
import { createContext, type ReactNode, useContext, useId, useMemo, useState } from 'react'

interface TabsState {
  id: string
  selectedValue?: string
  updateValue: (value: string) => void
}

/** Outside of a `TabsRoot` no tab is selected, and a press on one does nothing. */
const TabsContext = createContext<TabsState>({ id: '', updateValue: noop })

interface TabsRootProps {
  /** The `value` of the tab that is selected at first. Later changes of this property have no effect. */
  defaultValue?: string
  children?: ReactNode
}

/** Knows which of the tabs in it is selected. */
export const TabsRoot = ({ defaultValue, children }: TabsRootProps) => {
  const id = useId()
  const [selectedValue, updateValue] = useState(defaultValue)
  const state = useMemo(() => ({ id, selectedValue, updateValue }), [id, selectedValue])
  return <TabsContext value={state}>{children}</TabsContext>
}

/** The state of the tab with this `value`. */
export const useTab = (value: string) => {
  const { id, selectedValue, updateValue } = useContext(TabsContext)
  return {
    isSelected: selectedValue === value,
    select: () => updateValue(value),
    /** The id of the tab's element. The content refers to the tab by it, so that screen readers can name the content. */
    tabId: `${id}${encodeURIComponent(value)}`,
  }
}
