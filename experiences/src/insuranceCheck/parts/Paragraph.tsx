import { TessorBody, TessorRun } from '@zelto/components/text/tessorText'
import { Body } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { platformName } from '@zelto/platform/name'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ComponentProps, type ReactNode } from 'react'
import { useVersion } from '../versions'

interface Props extends Pick<ComponentProps<typeof TessorBody>, 'size' | 'style'> {
  message?: MessageDescriptor
  values?: Record<string, unknown>
  /** Stands before the message. */
  children?: ReactNode
}

const LINE_HEIGHT = 28

/** Between two parts of a text. */
export const BLANK = ' '

export const Strong = ({ children }: { children: ReactNode }) => (
  <TessorRun weight="bold">{children}</TessorRun>
)

// In a browser it goes into the next line as a whole, where "1966-08-30" would be divided.
const whole = platformName === 'web' && { display: 'inline-block' as 'flex', maxWidth: '100%' as const }

/** A value in a text. */
export const Value = ({ children }: { children: ReactNode }) => (
  <TessorRun style={whole}>{children}</TessorRun>
)

const b = (parts: ReactNode) => <Strong>{parts}</Strong>

/** A text in the style of the version. Its tag `b` is strong. */
export const Paragraph = ({ message, values, size = 'small', style, children }: Props) => {
  const text = useMessageText(message, { b, ...values })
  if (useVersion().isPanel)
    return (
      <TessorBody size={size} lineHeightMultiplier={1.5} style={style}>
        {children}
        {text}
      </TessorBody>
    )
  return (
    <Body style={[{ lineHeight: LINE_HEIGHT }, style]}>
      {children}
      {text}
    </Body>
  )
}

/** What stands under the title of a longer screen. */
export const Introduction = (props: Props) => {
  const { isPanel } = useVersion()
  return <Paragraph {...props} style={!isPanel && { width: '90%' }} />
}
