import { focusFirstField } from '@zelto/platform/firstField'
import { useInert } from '@zelto/platform/inert'
import { isFocusLost, rememberFocus } from '@zelto/platform/keyboardFocus'
import { useQuery } from '@zelto/utils/graphql'
import { type LabOrganization, type Practitioner } from '@zelto/wire/staffPatient'
import { type Dispatch, useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueriesNotLoaded } from '../../staffViews/QueriesNotLoaded'
import { SectionHeading } from '../../staffViews/SectionHeading'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { GET_PRACTITIONERS_AND_ORGANIZATIONS } from '../practitionersQuery'
import { type LabDataEntryAction } from '../record/LabDataEntryContext'
import { type LabDataEntryState } from '../record/LabDataEntryState'
import { CollectionDateInput } from './CollectionDateInput'
import { FileUploadSection } from './FileUploadSection'
import { FormWrapper, StyledButton, WrappingRow } from './formParts'
import { ObservationChooser } from './ObservationChooser'
import { OrderingPhysicianSelector } from './OrderingPhysicianSelector'
import { VendorSelector } from './VendorSelector'

const styles = StyleSheet.create({
  results: { flexGrow: 2, flexShrink: 1, flexBasis: 600, gap: 24 },
  files: { flexGrow: 1, flexShrink: 1, flexBasis: 300 },
  field: { flexGrow: 1, flexBasis: 220 },
  buttons: { justifyContent: 'flex-end', marginTop: 32 },
})

type Field = keyof LabDataEntryState

/** A function for each field of the record. They stay the same, so that only what has changed is drawn again at a key. */
const settersOf = (dispatch: Dispatch<LabDataEntryAction>) => {
  const setterOf =
    <Name extends Field>(field: Name) =>
    (value: LabDataEntryState[Name]) =>
      dispatch({ field, value } as LabDataEntryAction)
  return {
    vendor: setterOf('vendor'),
    collectionDate: setterOf('collectionDate'),
    typedDate: setterOf('typedDate'),
    orderingPhysician: setterOf('orderingPhysician'),
    typedPhysician: setterOf('typedPhysician'),
    observationQuestionnaires: setterOf('observationQuestionnaires'),
    observationResponses: setterOf('observationResponses'),
    presentedForm: setterOf('presentedForm'),
    removedAttachments: setterOf('removedAttachments'),
  }
}

const NONE: never[] = []

interface Props {
  labDataEntryState: LabDataEntryState
  dispatch: Dispatch<LabDataEntryAction>
  /** Also gets whether another report is to be typed in next. */
  onSave: (startsNew: boolean) => void
  onCancel: () => void
  isSubmitting: boolean
  showSaveAndStartNew?: boolean
}

/** All that staff enter of a laboratory's report. */
export const LabResultForm = ({
  labDataEntryState: state,
  dispatch,
  onSave,
  onCancel,
  isSubmitting,
  showSaveAndStartNew = false,
}: Props) => {
  const query = useQuery<{
    practitioners: Practitioner[] | null
    organizations: LabOrganization[] | null
  }>(GET_PRACTITIONERS_AND_ORGANIZATIONS)
  const { data } = query
  const fields = useRef<View>(null)
  // What is typed while the set is on its way would get lost.
  useInert(fields, isSubmitting)
  // The pressed button is disabled meanwhile, and gone once the form is empty again.
  const returnFocus = useRef<() => void>(undefined)
  useEffect(() => {
    if (isSubmitting || !returnFocus.current) return
    returnFocus.current()
    returnFocus.current = undefined
    if (isFocusLost()) focusFirstField(fields.current)
  }, [isSubmitting])

  const set = useMemo(() => settersOf(dispatch), [dispatch])
  // A set that is saved before its files are read would lack them.
  const [choicesBeingRead, setChoicesBeingRead] = useState(0)
  const countReading = useCallback(
    (isReading: boolean) => setChoicesBeingRead(count => count + (isReading ? 1 : -1)),
    [],
  )
  const save = (startsNew: boolean) => () => {
    returnFocus.current = rememberFocus()
    onSave(startsNew)
  }
  const isBusy = isSubmitting || choicesBeingRead > 0
  const saveButton = { intent: 'secondary', disabled: isBusy, loading: isBusy } as const
  return (
    <View>
      <FormWrapper ref={fields}>
        <View style={styles.results}>
          <SectionHeading message={messages.resultSet} />
          <QueriesNotLoaded queries={[query]} />
          <VendorSelector vendor={state.vendor} setVendor={set.vendor} organizations={data?.organizations} />
          <WrappingRow>
            <View style={styles.field}>
              <CollectionDateInput
                date={state.collectionDate}
                setDate={set.collectionDate}
                typed={state.typedDate}
                setTyped={set.typedDate}
              />
            </View>
            <View style={styles.field}>
              <OrderingPhysicianSelector
                orderingPhysician={state.orderingPhysician}
                setOrderingPhysician={set.orderingPhysician}
                typed={state.typedPhysician}
                setTyped={set.typedPhysician}
                physicianOptions={data?.practitioners ?? NONE}
              />
            </View>
          </WrappingRow>
          <ObservationChooser
            observationQuestionnaires={state.observationQuestionnaires}
            setObservationQuestionnaires={set.observationQuestionnaires}
            observationResponses={state.observationResponses}
            setObservationResponses={set.observationResponses}
          />
        </View>
        <View style={styles.files}>
          <FileUploadSection
            attachments={state.presentedForm}
            setAttachments={set.presentedForm}
            removedAttachments={state.removedAttachments}
            setRemovedAttachments={set.removedAttachments}
            onReading={countReading}
          />
        </View>
      </FormWrapper>
      <WrappingRow style={styles.buttons}>
        <StyledButton
          testID="cancel"
          intent="secondary"
          appearance="minimal"
          labelMessage={messages.cancel}
          disabled={isSubmitting}
          onPress={onCancel}
        />
        {state.observationQuestionnaires.length > 0 && (
          <>
            {showSaveAndStartNew && (
              <StyledButton
                {...saveButton}
                testID="saveAndStartNew"
                appearance="outline"
                labelMessage={messages.saveAndStartNew}
                onPress={save(true)}
              />
            )}
            <StyledButton {...saveButton} testID="save" labelMessage={messages.save} onPress={save(false)} />
          </>
        )}
      </WrappingRow>
    </View>
  )
}
