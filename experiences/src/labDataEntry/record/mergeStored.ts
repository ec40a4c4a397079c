import { type FhirValue } from '@zelto/components/questionnaire/fhir'
import { isSame } from '@zelto/utils/values'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { type LabDataEntryState, panelIdOf, responseTo } from './LabDataEntryState'
import { mapDiagnosticReportToForm } from './mapDiagnosticReportToForm'
import { valueIn } from './readAnswer'
import { questionsOf } from './storedPanels'

type Form = Pick<
  LabDataEntryState,
  | 'collectionDate'
  | 'vendor'
  | 'orderingPhysician'
  | 'presentedForm'
  | 'observationQuestionnaires'
  | 'observationResponses'
>

const formOf = (set: DiagnosticReport): Form => {
  const { attachments, ...form } = mapDiagnosticReportToForm(set)
  return { ...form, presentedForm: attachments }
}

const answerIn = ({ observationResponses }: Form, panel: PanelQuestionnaire, linkId: string) =>
  responseTo(panel, observationResponses)?.item?.[0]?.item?.find(each => each.linkId === linkId)?.answer?.[0]

/** A typed number is a text, a stored one isn't. An emptied field is like one that was never filled in. */
const textOf = (answer: FhirValue | undefined) => String((answer && valueIn(answer)) ?? '').trim()

/**
 * Puts what staff have corrected into the set as a colleague has stored it since it was opened. `isDisputed` if both have
 * changed the same thing, which is then as it was typed.
 */
export const mergeStored = (typed: LabDataEntryState, opened: DiagnosticReport, stored: DiagnosticReport) => {
  const forms = [typed, formOf(opened), formOf(stored)] as const
  let isDisputed = false
  /** What counts of one thing in the three forms. `identify` gives what tells two of them apart. */
  const choose = <Value>(
    read: (form: Form) => Value,
    identify: (value: Value) => unknown = value => value,
  ) => {
    const [mine, before, theirs] = forms.map(read) as [Value, Value, Value]
    const isSameThing = (first: Value, second: Value) => isSame(identify(first), identify(second))
    if (isSameThing(mine, before)) return theirs
    if (!isSameThing(theirs, before) && !isSameThing(mine, theirs)) isDisputed = true
    return mine
  }

  const panels = [...new Set(forms.flatMap(form => form.observationQuestionnaires))]
  const answersTo = (panel: PanelQuestionnaire) =>
    questionsOf(panel).flatMap(({ linkId }) => {
      const answer = choose(form => answerIn(form, panel, linkId), textOf)
      return answer ? { linkId, answer: [answer] } : []
    })
  const merging = panels.map(panel => ({
    panel,
    isChosen: choose(form => form.observationQuestionnaires.includes(panel)),
    answers: answersTo(panel),
  }))
  // A panel that one of them has taken off stays for what the other has entered into it.
  const kept = merging.filter(({ isChosen, answers }) => isChosen || answers.length)
  const merged: LabDataEntryState = {
    ...typed,
    diagnosticReport: stored,
    collectionDate: choose(
      form => form.collectionDate,
      date => date?.getTime(),
    ),
    vendor: choose(
      form => form.vendor,
      vendor => vendor?.id || vendor?.name,
    ),
    orderingPhysician: choose(
      form => form.orderingPhysician,
      physician => physician?.id,
    ),
    presentedForm: choose(form => form.presentedForm),
    observationQuestionnaires: kept.map(({ panel }) => panel),
    observationResponses: kept.map(({ panel, answers }) => ({
      status: 'in-progress',
      item: [{ linkId: panelIdOf(panel)!, item: answers }],
    })),
  }
  return { merged, isDisputed }
}
