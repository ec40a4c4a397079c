import { type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { parseISO } from '@zelto/utils/dates'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf, readCollectionDate } from '../../labResults/model/collectionDay'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { keepHidden } from './keepHidden'
import { type LabDataEntryState, responseTo } from './LabDataEntryState'
import { readAnswer } from './readAnswer'
import { linkIdOf, questionsOf, readStoredPanels } from './storedPanels'

export const labCategory = {
  coding: [{ code: 'LAB', display: 'Laboratory', system: 'http://hl7.org/fhir/v2/0074' }],
}

interface Input extends LabDataEntryState {
  zeltoId: string
  /** Of the stored set that this one replaces. */
  diagnosticReportId?: string
}

interface Written {
  /** Missing if no question has an answer. */
  diagnosticReport?: DiagnosticReport
  unansweredQuestions: QuestionnaireItem[]
  /** Questions whose answers nobody can read. With one of them the set must not be saved. */
  invalidQuestions: QuestionnaireItem[]
}

const labOrder = (physicianId: string) => ({
  resourceType: 'RequestGroup',
  status: 'completed',
  intent: 'order',
  author: { reference: `Practitioner/${physicianId}` },
})

/** A stored set may only have the laboratory's name. */
const laboratoryOf = ({ vendor }: Input) =>
  (vendor?.id || vendor?.name) && {
    reference: vendor.id ? `/Organization/${vendor.id}` : undefined,
    display: vendor.name ?? undefined,
  }

/** A stored day that nobody has changed stays the same time. Midnight here may be another day for a colleague elsewhere. */
const issuedOf = ({ collectionDate, diagnosticReport: stored }: Input) => {
  const text = (stored && collectionDateOf(stored)) ?? ''
  const isStored = readCollectionDate(text, true).getTime() === collectionDate?.getTime()
  return (isStored ? parseISO(text) : collectionDate)?.toISOString()
}

/** Writes the set that the website is to store. */
export const transformFormToDiagnosticReport = (input: Input): Written => {
  const { observationQuestionnaires, observationResponses, orderingPhysician, presentedForm } = input
  const stored = input.diagnosticReport
  const storedPanels = stored ? readStoredPanels(stored) : []
  // What all records of the set say in the same way.
  const laboratory = laboratoryOf(input)
  const subject = { reference: `Patient/${input.zeltoId}` }
  const issued = issuedOf(input)

  const unansweredQuestions: QuestionnaireItem[] = []
  const invalidQuestions: QuestionnaireItem[] = []

  const observation = (
    { code: coding, text }: Pick<QuestionnaireItem, 'code' | 'text'>,
    own: Partial<LabObservation>,
  ): LabObservation => ({
    resourceType: 'Observation',
    status: 'final',
    category: [labCategory],
    code: { coding, text },
    subject,
    issued,
    effectiveDateTime: issued,
    ...(laboratory && { performer: [laboratory] }),
    ...own,
  })
  const writeMembers = (questionnaire: PanelQuestionnaire) => {
    const answers = responseTo(questionnaire, observationResponses)?.item?.[0]?.item ?? []
    const loaded = storedPanels.find(each => each.questionnaire === questionnaire)?.shown ?? []
    return questionsOf(questionnaire).flatMap(question => {
      const answer = answers.find(({ linkId }) => linkId === question.linkId)?.answer?.[0]
      const value = readAnswer(
        question,
        answer,
        loaded.find(member => linkIdOf(member) === question.linkId),
      )
      if (value === 'invalid') invalidQuestions.push(question)
      else if (value) return observation(question, value)
      else unansweredQuestions.push(question)
      return []
    })
  }

  const written = observationQuestionnaires.flatMap(questionnaire => {
    const hasMember = writeMembers(questionnaire)
    return hasMember.length ? observation(questionnaire.item[0], { hasMember }) : []
  })
  const result = stored ? keepHidden(written, stored, observationQuestionnaires, issued) : written
  if (!result.length) return { unansweredQuestions, invalidQuestions }
  return {
    unansweredQuestions,
    invalidQuestions,
    diagnosticReport: {
      resourceType: 'DiagnosticReport',
      ...(input.diagnosticReportId && { id: input.diagnosticReportId }),
      status: 'final',
      category: labCategory,
      code: { coding: [] },
      issued,
      effective: issued,
      subject,
      ...(laboratory && { performer: [{ actor: laboratory }] }),
      ...(orderingPhysician?.id && { contained: [labOrder(orderingPhysician.id)] }),
      result,
      ...(presentedForm && {
        presentedForm: presentedForm.map(({ file, data, url, title, contentType }) => ({
          data: file ?? data,
          url,
          title,
          contentType,
        })),
      }),
    },
  }
}
