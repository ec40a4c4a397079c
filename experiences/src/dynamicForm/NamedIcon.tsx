import { iconNamed } from '@zelto/icons/iconNamed'
import { type LegacyIconProps } from '@zelto/icons/LegacyIconProps'
import { createElement } from 'react'

/** The icon that a form names. Nothing is shown without a name, or if the app has no icon of this name. */
export const NamedIcon = ({ name, ...iconProps }: LegacyIconProps & { name: string | undefined }) => {
  const icon = iconNamed(name)
  return icon ? createElement(icon, iconProps) : null
}
