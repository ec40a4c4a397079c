import { Body } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet } from 'react-native'
import { contactButtonDescriptor } from './descriptors'
import { CenteredColumn, LightTip } from './editorParts'
import { type EditorProps, InputScreen } from './InputScreen'

// A long address breaks at the edge.
const styles = StyleSheet.create({ value: { maxWidth: '100%', textAlign: 'center' } })

export type ReadOnlyProps = Omit<EditorProps, 'disableSave'>

interface Props extends ReadOnlyProps {
  /** Says who can change the field. */
  tip: MessageDescriptor
}

/** A field that only support can change. */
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
