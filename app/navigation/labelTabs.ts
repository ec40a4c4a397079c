import { mergeOptions } from '@zelto/platform/navigation'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type IntlShape } from 'react-intl'

/** Writes the texts below the icons of the tabs. `labels` has them by the ids of the tabs. */
export const labelTabs = (
  labels: Record<string, MessageDescriptor>,
  formatMessage: IntlShape['formatMessage'],
) => {
  for (const [id, label] of Object.entries(labels))
    mergeOptions(id, { bottomTab: { text: formatMessage(label) } })
}
