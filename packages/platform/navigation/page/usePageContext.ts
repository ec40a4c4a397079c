import { useEffect, useState } from 'react'
import { emit } from '../events'
import type { ComponentItem } from '../model/items'
import { createScreenContext } from '../ScreenContext'

/**
 * Creates the `ScreenContext` of a page, and tells its screen and the rest of the app when the page appears and disappears.
 */
export const usePageContext = ({ key, id, name }: ComponentItem, isVisible: boolean) => {
  const [context] = useState(() => createScreenContext({ key, name, isVisible }))

  // The screen's own effects run before this one, so a listener that is added there gets the first event, too.
  useEffect(() => {
    if (!isVisible) return
    const event = { componentId: id, componentName: name }
    context.isVisible.set(true)
    emit('appeared', event)
    return () => {
      context.isVisible.set(false)
      emit('disappeared', event)
    }
  }, [isVisible, id, name, context])

  return context
}
