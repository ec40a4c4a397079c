import { createElement } from 'react'
import { View } from 'react-native'
import { colors, type ColorToken } from '../core/tokens'
import { getIconComponent } from './getIconComponent'
import { type KitIconName } from './iconComponents'

export interface IconProps {
  name: KitIconName
  stroke?: ColorToken
  fill?: ColorToken
  width?: number
  height?: number
  accessibilityHidden?: boolean
  accessibilityLabel?: string
  testID?: string
}

/** One of the kit's drawings. For a name that the kit doesn't know it draws nothing. */
export const Icon = ({
  name,
  stroke,
  fill,
  accessibilityLabel,
  accessibilityHidden = !accessibilityLabel,
  testID,
  ...size
}: IconProps) => {
  const drawing = getIconComponent(name)
  if (!drawing) return null
  const fillColor = fill && colors[fill]
  return (
    <View
      accessible={!accessibilityHidden}
      accessibilityRole={accessibilityHidden ? undefined : 'image'}
      accessibilityLabel={accessibilityLabel}
      aria-hidden={accessibilityHidden}
      testID={testID}
    >
      {createElement(drawing, {
        ...size,
        stroke: stroke && colors[stroke],
        fill: fillColor,
        // What outlines that can be filled call it.
        secondColor: fillColor,
      })}
    </View>
  )
}
