import { useAnnounced } from '@zelto/platform/announcements'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { useTheme } from '../styled'
import { TessorBody } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'

/** The error under a field. A screen reader says it when it comes. */
export const FieldError = ({ message }: { message: ZeltoIntlMessage | undefined }) => {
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
      style={{ marginTop: errorTextTopMargin }}
    >
      {text}
    </TessorBody>
  )
}
