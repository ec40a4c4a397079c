import { useAnnounced } from '@zelto/platform/announcements'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

interface Props {
  /** By default "No results". */
  message?: MessageDescriptor
}

/** Shown in place of the rows if there are none, and announced by screen readers. */
export const EmptyMessage = ({ message = messages['components.comboBox.emptyResultsMessage'] }: Props) => {
  const text = useMessageText(message)
  return (
    <Base {...useAnnounced(text)} style={{ padding: 10 }}>
      {text}
    </Base>
  )
}
