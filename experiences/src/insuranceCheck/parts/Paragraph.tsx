import { TessorBody, TessorRun } from '@zelto/components/text/tessorText'
import { Body } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { platformName } from '@zelto/platform/name'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ComponentProps, type ReactNode } from 'react'
import { useIsV1 } from '../useIsV1'

interface Props extends Pick<ComponentProps<typeof TessorBody>, 'style'> {
  /** Ignored by V1, in which all texts have the same size. */
  size?: ComponentProps<typeof TessorBody>['size']
  message?: MessageDescriptor
  values?: Record<string, unknown>
  /** Shown before the message. */
  children?: ReactNode
}

const V1_LINE_HEIGHT = 28

/** Separates two parts of a text. JSX drops a plain space at the end of a line. */
export const BLANK = ' '

/** Bold text. */
export const Strong = ({ children }: { children: ReactNode }) => (
  <TessorRun weight="bold">{children}</TessorRun>
)

// Browsers break a value such as "1966-08-30" at its hyphens. With `inline-block`, the whole value moves to the next line.
// React Native's types don't know `inline-block`.
const withoutLineBreaks = platformName === 'web' && {
  display: 'inline-block' as 'flex',
  maxWidth: '100%' as const,
}

/** A value within a text, such as a date. */
export const Value = ({ children }: { children: ReactNode }) => (
  <TessorRun style={withoutLineBreaks}>{children}</TessorRun>
)

/** For the tag `b` in a message. */
const b = (parts: ReactNode) => <Strong>{parts}</Strong>

/** A text of the check. */
export const Paragraph = ({ message, values, size = 'small', style, children }: Props) => {
  const text = useMessageText(message, { b, ...values })
  if (useIsV1())
    return (
      <Body style={[{ lineHeight: V1_LINE_HEIGHT }, style]}>
        {children}
        {text}
      </Body>
    )
  return (
    <TessorBody size={size} lineHeightMultiplier={1.5} style={style}>
      {children}
      {text}
    </TessorBody>
  )
}

/** The text below the title of a longer screen. V1 makes it a little narrower. */
export const Introduction = (props: Props) => {
  const isNarrow = useIsV1()
  return <Paragraph {...props} style={isNarrow && { width: '90%' }} />
}
