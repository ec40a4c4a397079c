import { useAnnounced } from '@zelto/platform/announcements'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ComponentProps } from 'react'
import { useTheme } from '../styled'
import { TessorBody } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'

interface Props extends Pick<ComponentProps<typeof TessorBody>, 'color' | 'size' | 'weight'> {
  message: ZeltoIntlMessage | undefined
  /** The field refers to its error by this id. */
  nativeID?: string
}

/** The error under a field. Screen readers announce it when it appears. */
export const FieldError = ({ message, ...look }: Props) => {
  const { errorTextTopMargin } = useTheme()
  const text = useMessageText(message)
  const announced = useAnnounced(text)
  if (!text) return null
  return (
    <TessorBody
      {...announced}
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
