import { Circle } from '@zelto/ui-kit/core/layout'
import { Icon as KitIcon } from '@zelto/ui-kit/icons/Icon'
import { type KitIconName } from '@zelto/ui-kit/icons/iconComponents'
import { createContext, type ReactNode, useContext } from 'react'

const ICONS: Partial<Record<string, KitIconName>> = { thumbsUp: 'thumbs-up', thumbsDown: 'thumbs-down' }
const CIRCLE_SIZE = 60
const ICON_SIZE = 28

const ActionIsSelected = createContext(false)

/** Tells the `Icon` inside it whether the person has selected its action. */
export const ActionIsSelectedProvider = ({
  isSelected,
  children,
}: {
  isSelected: boolean
  children?: ReactNode
}) => <ActionIsSelected value={isSelected}>{children}</ActionIsSelected>

export const useActionIsSelected = () => useContext(ActionIsSelected)

/** The round icon of an action in a card: "thumbsUp" or "thumbsDown". For any other name, the circle is empty. */
export const Icon = ({ name }: { name: string; style?: unknown }) => {
  const isSelected = useActionIsSelected()
  const icon = ICONS[name]
  return (
    <Circle
      size={CIRCLE_SIZE}
      borderWidth="thin"
      borderColor={isSelected ? 'blue900' : 'blue500'}
      backgroundColor={isSelected ? 'blue500' : 'white'}
      testID="icon-wrapper"
    >
      {icon && (
        <KitIcon
          name={icon}
          width={ICON_SIZE}
          height={ICON_SIZE}
          fill={isSelected ? 'blue100' : 'blue500'}
          testID="icon"
        />
      )}
    </Circle>
  )
}
