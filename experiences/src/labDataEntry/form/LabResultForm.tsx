import { useInert } from '@zelto/platform/inert'
import { useQuery } from '@zelto/utils/graphql'
import { type LabOrganization, type Practitioner } from '@zelto/wire/staffPatient'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueriesNotLoaded } from '../../staffViews/QueriesNotLoaded'
import { SectionHeading } from '../../staffViews/SectionHeading'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { GET_PRACTITIONERS_AND_ORGANIZATIONS } from '../practitionersQuery'
import { type LabDataEntryState, type SetEntry } from '../record/LabDataEntryState'
import { CollectionDateInput } from './CollectionDateInput'
import { FileUploadSection } from './FileUploadSection'
import { FormButtons, type SaveOptions } from './FormButtons'
import { FormWrapper, WrappingRow } from './formParts'
import { ObservationChooser } from './ObservationChooser'
import { OrderingPhysicianSelector } from './OrderingPhysicianSelector'
import { useReturningFocus } from './useReturningFocus'
import { VendorSelector } from './VendorSelector'

const styles = StyleSheet.create({
  results: { flexGrow: 2, flexShrink: 1, flexBasis: 600, gap: 24 },
  files: { flexGrow: 1, flexShrink: 1, flexBasis: 300 },
  field: { flexGrow: 1, flexBasis: 220 },
})

const NO_PRACTITIONERS: never[] = []

interface Props {
  /** The content of the form. */
  entry: LabDataEntryState
  setEntry: SetEntry
  onSave: (options: SaveOptions) => void
  onCancel: () => void
  /** Whether the report is being sent. The fields and buttons are disabled meanwhile. */
  isSending: boolean
}

/** The fields in which staff enter a laboratory's report, with the buttons that save and cancel. */
export const LabResultForm = ({ entry, setEntry, onSave, onCancel, isSending }: Props) => {
  const query = useQuery<{
    practitioners: Practitioner[] | null
    organizations: LabOrganization[] | null
  }>(GET_PRACTITIONERS_AND_ORGANIZATIONS)
  const { data } = query

  const fields = useRef<View>(null)
  // Text that is typed while the report is being sent wouldn't be saved.
  useInert(fields, isSending)
  const rememberPressedButton = useReturningFocus(fields, isSending)

  // Until all chosen files are read, the report can't be saved: it would be stored without them.
  const [isReadingFiles, setReadingFiles] = useState(false)

  const save = (options: SaveOptions) => {
    rememberPressedButton()
    onSave(options)
  }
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
                practitioners={data?.practitioners ?? NO_PRACTITIONERS}
                setEntry={setEntry}
              />
            </View>
          </WrappingRow>
          <ObservationChooser panels={entry.panels} setEntry={setEntry} />
        </View>
        <View style={styles.files}>
          <FileUploadSection files={entry.files} setEntry={setEntry} setReadingFiles={setReadingFiles} />
        </View>
      </FormWrapper>
      <FormButtons
        isNew={!entry.base}
        // A report needs at least one panel, even if it has files.
        canSave={entry.panels.length > 0}
        isSending={isSending}
        isReadingFiles={isReadingFiles}
        onSave={save}
        onCancel={onCancel}
      />
    </View>
  )
}
