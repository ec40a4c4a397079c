import { StyleSheet } from 'react-native'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { StyledButton, WrappingRow } from './formParts'

export interface SaveOptions {
  /** Whether the form starts a new report after the save, in place of closing. */
  startsNew: boolean
}

interface Props {
  /** Whether the form has a new report, and not a stored one. Then it also has the button "Save and Start New". */
  isNew: boolean
  /** Whether the report has anything to save. Until then, the form only has the button "Cancel". */
  canSave: boolean
  /** Whether the report is being sent. */
  isSending: boolean
  /** Whether files are still being read. Staff can't save until then, but they can cancel. */
  isReadingFiles: boolean
  onSave: (options: SaveOptions) => void
  onCancel: () => void
}

/** The buttons below the form for lab results. */
export const FormButtons = ({ isNew, canSave, isSending, isReadingFiles, onSave, onCancel }: Props) => {
  const isBusy = isSending || isReadingFiles
  const saveButtonProps = { intent: 'secondary', disabled: isBusy, loading: isBusy } as const
  return (
    <WrappingRow style={styles.row}>
      <StyledButton
        testID="cancel"
        intent="secondary"
        appearance="minimal"
        labelMessage={messages.cancel}
        disabled={isSending}
        onPress={onCancel}
      />
      {canSave && isNew && (
        <StyledButton
          {...saveButtonProps}
          testID="saveAndStartNew"
          appearance="outline"
          labelMessage={messages.saveAndStartNew}
          onPress={() => onSave({ startsNew: true })}
        />
      )}
      {canSave && (
        <StyledButton
          {...saveButtonProps}
          testID="save"
          labelMessage={messages.save}
          onPress={() => onSave({ startsNew: false })}
        />
      )}
    </WrappingRow>
  )
}

const styles = StyleSheet.create({ row: { justifyContent: 'flex-end', marginTop: 32 } })
