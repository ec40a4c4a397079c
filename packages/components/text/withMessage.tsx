import { type MessageDescriptor } from '@zelto/translations/message'
import { useEnglishMark } from '@zelto/utils/useEnglishMark'
import { type ComponentProps, type ComponentType, type Ref } from 'react'
import { FormattedMessage } from 'react-intl'
import { type Text } from 'react-native'

/** In a browser, a text with a `tabIndex` can take the focus. */
export type TextProps = ComponentProps<typeof Text> & { ref?: Ref<Text>; tabIndex?: -1 | 0 }

interface MessageProps {
  /** Shown before the children. A string is shown as it is. */
  message?: (MessageDescriptor & { values?: Record<string, unknown> }) | string
}

/** Adds the property `message` to a `styled` text. `defaultProps` hold unless the caller gives others. */
export const withMessage = (StyledText: ComponentType<TextProps>, defaultProps?: TextProps) => {
  const WithMessage = ({ message, children, ...given }: TextProps & MessageProps) => (
    <StyledText {...defaultProps} {...useEnglishMark(message, children)} {...given}>
      {!message || typeof message === 'string' ? (
        message
      ) : (
        <FormattedMessage {...message} values={message.values as never} />
      )}
      {children}
    </StyledText>
  )
  return WithMessage
}
