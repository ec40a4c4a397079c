import { Body } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet } from 'react-native'
import { contactButtonDescriptor } from './descriptors'
import { CenteredColumn, LightTip } from './editorParts'
import { type EditorProps, InputScreen } from './InputScreen'

// Without a largest width, a long email address would reach over the edge of the screen.
const styles = StyleSheet.create({ value: { maxWidth: '100%', textAlign: 'center' } })

export type ReadOnlyProps = Omit<EditorProps, 'disableSave'>

interface Props extends ReadOnlyProps {
  /** Says who can change the field. */
  tip: MessageDescriptor
}

/** A field that people can't change themselves. Its button opens the request to support, so `changeValue` gets no value. */
export const ReadOnlyField = ({ value, changeValue, tip }: Props) => (
  <InputScreen
    inputElement={
      <CenteredColumn>
        <Body style={styles.value}>{value}</Body>
        <LightTip message={tip} />
      </CenteredColumn>
    }
    buttonLabel={contactButtonDescriptor}
    onPress={() => changeValue('')}
  />
)
