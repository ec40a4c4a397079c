import { Body } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { contactButtonDescriptor } from './descriptors'
import { CenteredColumn, LightTip } from './editorParts'
import { type EditorProps, InputScreen } from './InputScreen'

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
        <Body>{value}</Body>
        <LightTip message={tip} />
      </CenteredColumn>
    }
    buttonLabel={contactButtonDescriptor}
    onPress={() => changeValue('')}
  />
)
