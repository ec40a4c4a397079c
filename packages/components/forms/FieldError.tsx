import { useAnnounced } from '@zelto/platform/announcements'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ComponentProps } from 'react'
import { useTheme } from '../styled'
import { TessorBody } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'

interface Props extends Pick<ComponentProps<typeof TessorBody>, 'color' | 'size' | 'weight'> {
  message: ZeltoIntlMessage | undefined
  /** The id by which the field refers to its error, for screen readers. */
  nativeID?: string
}

/** The error text below a field. Screen readers announce it when it appears. */
export const FieldError = ({ message, ...look }: Props) => {
  const { errorTextTopMargin } = useTheme()
  const text = useMessageText(message)
  const announcedProps = useAnnounced(text)
  if (!text) return null
  return (
    <TessorBody
      {...announcedProps}
      color="danger"
      size="xsmall"
      weight="light"
      {...look}
      style={{ marginTop: errorTextTopMargin }}
    >
      {text}
    </TessorBody>
  )
}
