import { useAnnounced } from '@zelto/platform/announcements'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { useTheme } from '../styled'
import { TessorBody } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'

interface Props {
  message: ZeltoIntlMessage | undefined
  /** The field refers to its error by this id. */
  nativeID?: string
}

/** The error under a field. Screen readers announce it when it appears. */
export const FieldError = ({ message, nativeID }: Props) => {
  const { errorTextTopMargin } = useTheme()
  const text = useMessageText(message)
  const announced = useAnnounced(text)
  if (!text) return null
  return (
    <TessorBody
      {...announced}
      nativeID={nativeID}
      color="danger"
      size="xsmall"
      weight="light"
      style={{ marginTop: errorTextTopMargin }}
    >
      {text}
    </TessorBody>
  )
}
