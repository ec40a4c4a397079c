import { type FhirValue } from '@zelto/components/questionnaire/fhir'
import { isSame } from '@zelto/utils/values'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { type LabDataEntryState, panelIdOf, responseTo } from './LabDataEntryState'
import { mapDiagnosticReportToForm } from './mapDiagnosticReportToForm'
import { findQuestionnaire } from './panelLookup'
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

  const [, openedForm, storedForm] = forms
  const panels = [...new Set(forms.flatMap(form => form.observationQuestionnaires))]
  const kept = panels.flatMap(panel => {
    const isIn = (form: Form) => form.observationQuestionnaires.includes(panel)
    const linkIds = questionsOf(panel).map(({ linkId }) => linkId)
    const answerTo = (linkId: string) => (form: Form) => answerIn(form, panel, linkId)
    // One that somebody has taken off counts as a whole. Nobody wants to keep only some of its values.
    const isWhole = isIn(openedForm) && !forms.every(isIn)
    const answers = isWhole
      ? choose(
          form => isIn(form) && linkIds.map(linkId => answerTo(linkId)(form)),
          all => all && all.map(textOf),
        )
      : linkIds.map(linkId => choose(answerTo(linkId), textOf))
    if (!answers) return []
    const item = linkIds.flatMap((linkId, i) => (answers[i] ? { linkId, answer: [answers[i]] } : []))
    return { panel, item }
  })
  // Only the set that was opened has the units of a panel that a colleague has taken off, and what the form can't show of it.
  const missing = kept.filter(({ panel }) => !storedForm.observationQuestionnaires.includes(panel))
  const restored = (opened.result ?? []).filter(record =>
    missing.some(({ panel }) => panel === findQuestionnaire(record)),
  )
  const merged: LabDataEntryState = {
    ...typed,
    diagnosticReport: { ...stored, result: [...(stored.result ?? []), ...restored] },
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
    observationResponses: kept.map(({ panel, item }) => ({
      status: 'in-progress',
      item: [{ linkId: panelIdOf(panel)!, item }],
    })),
  }
  return { merged, isDisputed }
}
