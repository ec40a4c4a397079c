import { captureMessage } from '@zelto/platform/crashReporter'
import { followLink } from '@zelto/platform/links/followLink'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { StyleSheet, View } from 'react-native'
import { DynamicForm } from '../dynamicForm/DynamicForm'

const styles = StyleSheet.create({ content: { padding: 20 } })

interface Props {
  /** A form without questions, which says when the call is. */
  schema: DynamicFormSchema
  /** Opened by the button of the form: a page that adds the call to a calendar. */
  link: string
  setModalVisible: (isVisible: boolean) => void
}

/** The details of a scheduled call, for the modal of a website. Phones have a screen for them. */
export const CallModalContent = ({ schema, link, setModalVisible }: Props) => (
  <View style={styles.content}>
    <DynamicForm
      testID="call-modal-content-form"
      schema={schema}
      page={0}
      onSubmit={async () => {
        if (link) followLink(link)
        else captureMessage('Google Calendar link could not be found.')
        setModalVisible(false)
      }}
    />
  </View>
)
