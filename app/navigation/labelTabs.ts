import { mergeOptions } from '@zelto/platform/navigation'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type IntlShape } from 'react-intl'

export const labelTabs = (
  labels: Record<string, MessageDescriptor>,
  formatMessage: IntlShape['formatMessage'],
) => {
  for (const [id, label] of Object.entries(labels))
    mergeOptions(id, { bottomTab: { text: formatMessage(label) } })
}
