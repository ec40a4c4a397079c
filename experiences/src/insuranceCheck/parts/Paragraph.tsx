import { TessorBody, TessorRun } from '@zelto/components/text/tessorText'
import { Body } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { platformName } from '@zelto/platform/name'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ComponentProps, type ReactNode } from 'react'
import { useIsOldVersion } from '../useIsOldVersion'

interface Props extends Pick<ComponentProps<typeof TessorBody>, 'style'> {
  /** The old version of the check has one size for all texts. */
  size?: ComponentProps<typeof TessorBody>['size']
  message?: MessageDescriptor
  values?: Record<string, unknown>
  /** Stands before the message. */
  children?: ReactNode
}

const OLD_LINE_HEIGHT = 28

/** Between two parts of a text. */
export const BLANK = ' '

export const Strong = ({ children }: { children: ReactNode }) => (
  <TessorRun weight="bold">{children}</TessorRun>
)

// A browser would divide "1966-08-30" at the end of a line. Like this, the whole value goes into the next one. React Native's
// types don't know `inline-block`.
const whole = platformName === 'web' && { display: 'inline-block' as 'flex', maxWidth: '100%' as const }

/** A value in a text. */
export const Value = ({ children }: { children: ReactNode }) => (
  <TessorRun style={whole}>{children}</TessorRun>
)

const b = (parts: ReactNode) => <Strong>{parts}</Strong>

/** A text of the check. What its message has in the tag `b` is strong. */
export const Paragraph = ({ message, values, size = 'small', style, children }: Props) => {
  const text = useMessageText(message, { b, ...values })
  if (useIsOldVersion())
    return (
      <Body style={[{ lineHeight: OLD_LINE_HEIGHT }, style]}>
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

/** What stands under the title of a longer screen. */
export const Introduction = (props: Props) => {
  const isNarrow = useIsOldVersion()
  return <Paragraph {...props} style={isNarrow && { width: '90%' }} />
}
