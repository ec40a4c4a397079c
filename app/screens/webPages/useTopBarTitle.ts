import { mergeOptions, useIsModal } from '@zelto/platform/navigation'
import { useLayoutEffect } from 'react'
import { closeButton } from '../modals/closeButton'

/** Names the screen in its top bar. In a modal the bar also gets a button that closes it. */
export const useTopBarTitle = (componentId: string, text = '') => {
  const isModal = useIsModal()
  useLayoutEffect(
    () =>
      mergeOptions(componentId, {
        topBar: {
          title: { text },
          ...(isModal && { leftButtons: [closeButton('dismiss.modal.button')] }),
        },
      }),
    [componentId, text, isModal],
  )
}
