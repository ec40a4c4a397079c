import { createTextElement } from '@zelto/platform/headings/HeadingText'
import { type ReactNode, type Ref } from 'react'
import { Animated, type Text, type TextProps, type TextStyle } from 'react-native'
import { type KitMessage } from '../intl/kitMessage'
import { useZeltoIntl } from '../intl/useZeltoIntl'
import { type AnimationProps, useAnimation } from './useAnimation'

type PlatformProps = Omit<TextProps, 'style'> & {
  /** Shown instead of the children. */
  text?: KitMessage
  children?: ReactNode
  ref?: Ref<Text>
}

/**
 * Makes a component for a text that is styled by its properties. `map` separates the styles from the properties of React
 * Native's text. Callers can override the `defaults`, but not what is `fixed`. The component also has an `Animated` form,
 * whose colour can change gradually.
 */
export const createText = <Look extends object, Fixed extends keyof Look = never>(
  displayName: string,
  map: (props: Look) => { styles: TextStyle },
  defaults: Partial<Look>,
  fixed?: Pick<Look, Fixed>,
) => {
  type Props = Omit<Look, Fixed> & PlatformProps
  const useText = (props: object) => {
    // A property that is undefined must not override its default.
    const given = Object.fromEntries(Object.entries(props).filter(([, value]) => value !== undefined))
    const { styles, text, children, ...rest } = map({ ...defaults, ...given, ...fixed } as Look) as {
      styles: TextStyle
    } & PlatformProps
    const { formatMessage } = useZeltoIntl()
    return { ...rest, style: styles, children: text === undefined ? children : formatMessage(text) }
  }
  const Static = (props: Props) => createTextElement(useText(props))
  const Moving = ({ animate, initial, transition, ...props }: Props & AnimationProps) => {
    const { style, ...rest } = useText(props)
    return (
      <Animated.Text {...rest} style={[style, useAnimation({ animate, initial, transition }) as TextStyle]} />
    )
  }
  return Object.assign(Static, { displayName, Animated: Object.assign(Moving, { displayName }) })
}
