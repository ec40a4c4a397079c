import { useState } from 'react'
import { useItemOptions } from '../itemOptions'
import { selectedTabOf } from '../model/findItems'
import type { TabsItem } from '../model/items'
import { usePrerender } from '../prerender'

/**
 * Returns the tabs that are mounted. The first one always is, because components in it also do work for the rest of the app,
 * such as checking the session. Each other one is mounted when it is first selected. With the option
 * `attach: 'afterInitialTab'` the others follow one by one while the app is idle.
 */
export const useMountedTabs = (tabs: TabsItem, isVisible: boolean) => {
  const { children } = tabs
  const [mounted, setMounted] = useState([children[0]!.key])
  const mount = (key: string) => setMounted(keys => (keys.includes(key) ? keys : [...keys, key]))

  const selectedKey = selectedTabOf(tabs).key
  if (!mounted.includes(selectedKey)) mount(selectedKey)

  const isMounted = ({ key }: { key: string }) => mounted.includes(key)
  const mountsAll = useItemOptions(tabs).bottomTabs?.attach === 'afterInitialTab'
  const nextTab = mountsAll && isVisible ? children.find(tab => !isMounted(tab)) : undefined
  usePrerender(nextTab?.key, mount)

  return children.filter(isMounted)
}
