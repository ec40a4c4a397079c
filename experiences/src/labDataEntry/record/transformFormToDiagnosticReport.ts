import { type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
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

/** What all records of a set say in the same way. */
const sharedFields = ({ vendor, collectionDate, zeltoId }: Input) => ({
  // A stored set may only have the laboratory's name.
  laboratory: (vendor?.id || vendor?.name) && {
    reference: vendor.id ? `/Organization/${vendor.id}` : undefined,
    display: vendor.name ?? undefined,
  },
  subject: { reference: `Patient/${zeltoId}` },
  issued: collectionDate?.toISOString(),
})

/** Writes the set that the website is to store. */
export const transformFormToDiagnosticReport = (input: Input): Written => {
  const { observationQuestionnaires, observationResponses, orderingPhysician, presentedForm } = input
  const stored = input.diagnosticReport
  const storedPanels = stored ? readStoredPanels(stored) : []
  const { laboratory, subject, issued } = sharedFields(input)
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
