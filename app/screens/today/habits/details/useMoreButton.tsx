import { mergeOptions } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { useEffect, useEffectEvent } from 'react'
import { EllipsisHorizontal } from '../../../../components/pictures/appIcons'
import { GENERIC_BUTTON } from '../../../../navigation/screenIds'

/**
 * Puts the button "More" into the top bar of the screen. It opens a menu in which patients can remove the habit. They can do that
 * only with a recurring one, so other habits have no such button.
 */
export const useMoreButton = (componentId: string, isRecurring: boolean, openMenu: () => Promise<void>) => {
  const onPress = useEffectEvent(openMenu)
  useEffect(() => {
    const button = {
      id: 'action.details.more.button',
      component: {
        name: GENERIC_BUTTON,
        passProps: {
          labelMessage: messages.more,
          onPress: () => void onPress(),
          children: <EllipsisHorizontal color={Theme.navigationTintColor} />,
        },
      },
    }
    mergeOptions(componentId, { topBar: { rightButtons: isRecurring ? [button] : [] } })
  }, [componentId, isRecurring])
}
