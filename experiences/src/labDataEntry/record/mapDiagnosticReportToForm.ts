import { type FhirValue } from '@zelto/components/questionnaire/fhir'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf, readCollectionDate } from '../../labResults/model/collectionDay'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { hasNumber, linkIdOf, questionsOf, readStoredPanels } from './storedPanels'

const answerIn = (member: LabObservation, questionnaire: PanelQuestionnaire) => {
  const linkId = linkIdOf(member)!
  const { valueQuantity, valueString } = member
  const isQuantity = questionsOf(questionnaire).find(each => each.linkId === linkId)?.type === 'quantity'
  const value = (): FhirValue => {
    if (!hasNumber(member)) return { valueString }
    const value = valueQuantity?.value
    return isQuantity ? { valueQuantity: { value } } : { valueDecimal: value }
  }
  return { linkId, answer: [value()] }
}

/** Reads a stored set into the fields of the record. */
export const mapDiagnosticReportToForm = (set: DiagnosticReport) => {
  const panels = readStoredPanels(set).flatMap(({ questionnaire, shown }) =>
    questionnaire ? { questionnaire, shown } : [],
  )
  const collectionDate = readCollectionDate(collectionDateOf(set) ?? '', true)
  const laboratory = set.performer?.[0]?.actor
  const [order] = set.contained ?? []
  return {
    collectionDate: Number.isNaN(+collectionDate) ? undefined : collectionDate,
    observationQuestionnaires: panels.map(({ questionnaire }) => questionnaire),
    observationResponses: panels.map(({ questionnaire, shown }) => ({
      status: 'in-progress',
      item: [
        {
          linkId: questionnaire.item[0].linkId,
          item: shown.map(member => answerIn(member, questionnaire)),
        },
      ],
    })),
    vendor: laboratory && {
      id: laboratory.reference?.split('Organization/')[1] ?? '',
      name: laboratory.display,
    },
    attachments: set.presentedForm ?? undefined,
    orderingPhysician: order && { id: order.author?.reference?.split('Practitioner/')[1] ?? '' },
  }
}
