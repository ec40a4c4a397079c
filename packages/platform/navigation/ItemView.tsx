import { memo } from 'react'
import type { Item } from './model/items'
import { Page } from './page/Page'
import { SideMenu } from './sideMenu/SideMenu'
import { StackView } from './stack/StackView'
import { TabsView } from './tabs/TabsView'

/**
 * Renders the root or a modal, whatever kind of item that is. Memoized, so that it doesn't render again if only others change.
 */
export const ItemView = memo(({ item, isVisible }: { item: Item; isVisible: boolean }) => {
  if (item.kind === 'component') return <Page item={item} isVisible={isVisible} />
  if (item.kind === 'stack') return <StackView stack={item} isVisible={isVisible} />
  if (item.kind === 'tabs') return <TabsView tabs={item} isVisible={isVisible} />
  return (
    <SideMenu menu={item} isVisible={isVisible}>
      <ItemView item={item.center} isVisible={isVisible} />
    </SideMenu>
  )
})
