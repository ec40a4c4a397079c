import { useInert } from '@zelto/platform/inert'
import { useQuery } from '@zelto/utils/graphql'
import { type LabOrganization, type Practitioner } from '@zelto/wire/staffPatient'
import { useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueriesNotLoaded } from '../../staffViews/QueriesNotLoaded'
import { SectionHeading } from '../../staffViews/SectionHeading'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { GET_PRACTITIONERS_AND_ORGANIZATIONS } from '../practitionersQuery'
import { type LabDataEntryState, type SetEntry } from '../record/LabDataEntryState'
import { CollectionDateInput } from './CollectionDateInput'
import { FileUploadSection } from './FileUploadSection'
import { FormWrapper, StyledButton, WrappingRow } from './formParts'
import { ObservationChooser } from './ObservationChooser'
import { OrderingPhysicianSelector } from './OrderingPhysicianSelector'
import { useReturningFocus } from './useReturningFocus'
import { VendorSelector } from './VendorSelector'

const styles = StyleSheet.create({
  results: { flexGrow: 2, flexShrink: 1, flexBasis: 600, gap: 24 },
  files: { flexGrow: 1, flexShrink: 1, flexBasis: 300 },
  field: { flexGrow: 1, flexBasis: 220 },
  buttons: { justifyContent: 'flex-end', marginTop: 32 },
})

const NONE: never[] = []

interface Props {
  entry: LabDataEntryState
  setEntry: SetEntry
  /** With `startsNew` another report is to be typed in next. */
  onSave: (options: { startsNew: boolean }) => void
  onCancel: () => void
  isSending: boolean
}

/** The fields and buttons for all that staff enter of a laboratory's report. */
export const LabResultForm = ({ entry, setEntry, onSave, onCancel, isSending }: Props) => {
  const query = useQuery<{
    practitioners: Practitioner[] | null
    organizations: LabOrganization[] | null
  }>(GET_PRACTITIONERS_AND_ORGANIZATIONS)
  const { data } = query

  const fields = useRef<View>(null)
  // What is typed while the report is sent would get lost.
  useInert(fields, isSending)
  const rememberButton = useReturningFocus(fields, isSending)

  // Files may be chosen several times before the first ones are read. A report that is saved by then would lack them.
  const [choicesBeingRead, setChoicesBeingRead] = useState(0)
  const countReading = useCallback(
    (isReading: boolean) => setChoicesBeingRead(count => count + (isReading ? 1 : -1)),
    [],
  )

  const save = (startsNew: boolean) => {
    rememberButton()
    onSave({ startsNew })
  }
  const isBusy = isSending || choicesBeingRead > 0
  const saveButton = { intent: 'secondary', disabled: isBusy, loading: isBusy } as const
  const isNew = !entry.base
  // Without any panel there is nothing to save.
  const hasPanels = entry.panels.length > 0
  return (
    <View>
      <FormWrapper ref={fields}>
        <View style={styles.results}>
          <SectionHeading message={messages.resultSet} />
          <QueriesNotLoaded queries={[query]} />
          <VendorSelector vendor={entry.vendor} organizations={data?.organizations} setEntry={setEntry} />
          <WrappingRow>
            <View style={styles.field}>
              <CollectionDateInput
                collectionDate={entry.collectionDate}
                unfinishedDate={entry.unfinishedDate}
                setEntry={setEntry}
              />
            </View>
            <View style={styles.field}>
              <OrderingPhysicianSelector
                orderingPhysician={entry.orderingPhysician}
                unfinishedPhysician={entry.unfinishedPhysician}
                practitioners={data?.practitioners ?? NONE}
                setEntry={setEntry}
              />
            </View>
          </WrappingRow>
          <ObservationChooser panels={entry.panels} setEntry={setEntry} />
        </View>
        <View style={styles.files}>
          <FileUploadSection files={entry.files} setEntry={setEntry} onReading={countReading} />
        </View>
      </FormWrapper>
      <WrappingRow style={styles.buttons}>
        <StyledButton
          testID="cancel"
          intent="secondary"
          appearance="minimal"
          labelMessage={messages.cancel}
          disabled={isSending}
          onPress={onCancel}
        />
        {hasPanels && (
          <>
            {isNew && (
              <StyledButton
                {...saveButton}
                testID="saveAndStartNew"
                appearance="outline"
                labelMessage={messages.saveAndStartNew}
                onPress={() => save(true)}
              />
            )}
            <StyledButton
              {...saveButton}
              testID="save"
              labelMessage={messages.save}
              onPress={() => save(false)}
            />
          </>
        )}
      </WrappingRow>
    </View>
  )
}
