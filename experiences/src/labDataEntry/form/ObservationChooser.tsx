import { FhirQuestionnaire } from '@zelto/components/questionnaire/FhirQuestionnaire'
import { focusFirstField } from '@zelto/platform/firstField'
import { isKeyboardFocusShown } from '@zelto/platform/keyboardFocus'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { memo, useCallback, useEffect, useRef } from 'react'
import { View } from 'react-native'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { type ObservationResponse, panelIdOf, responseTo } from '../record/LabDataEntryState'
import { PanelChooser } from './PanelChooser'

interface PanelProps {
  questionnaire: PanelQuestionnaire
  response?: ObservationResponse
  report: (response: ObservationResponse) => void
}

/** Only the panel that somebody types into is drawn again at each key. */
const PanelFields = memo(({ questionnaire, response, report }: PanelProps) => (
  <FhirQuestionnaire
    questionnaire={questionnaire}
    questionnaireResponse={response}
    setQuestionnaireResponse={report}
  />
))

/** Stays the same, and yet does what the function of the latest render does. */
const useStable = <Argument,>(action: (argument: Argument) => void) => {
  const latest = useLatest(action)
  return useCallback((argument: Argument) => latest.current(argument), [latest])
}

const withResponse = (responses: ObservationResponse[], changed: ObservationResponse) => {
  const isThere = responses.some(each => panelIdOf(each) === panelIdOf(changed))
  return isThere
    ? responses.map(each => (panelIdOf(each) === panelIdOf(changed) ? changed : each))
    : [...responses, changed]
}

interface Props {
  observationQuestionnaires: PanelQuestionnaire[]
  setObservationQuestionnaires: (questionnaires: PanelQuestionnaire[]) => void
  observationResponses: ObservationResponse[]
  setObservationResponses: (responses: ObservationResponse[]) => void
}

/** The panels of a report, and the fields of those that are chosen. */
export const ObservationChooser = ({
  observationQuestionnaires: chosen,
  setObservationQuestionnaires,
  observationResponses: responses,
  setObservationResponses,
}: Props) => {
  const latestPanel = useRef<View>(null)
  const isToBeFilledIn = useRef(false)
  useEffect(() => {
    if (isToBeFilledIn.current) focusFirstField(latestPanel.current)
    isToBeFilledIn.current = false
  }, [chosen])

  // Several panels may report before this is drawn again.
  const latest = useRef(responses)
  useEffect(() => {
    latest.current = responses
  })
  const report = useStable((changed: ObservationResponse) => {
    latest.current = withResponse(latest.current, changed)
    setObservationResponses(latest.current)
  })

  const toggle = (questionnaire: PanelQuestionnaire) => {
    if (chosen.includes(questionnaire)) {
      setObservationQuestionnaires(chosen.filter(each => each !== questionnaire))
      setObservationResponses(responses.filter(each => panelIdOf(each) !== panelIdOf(questionnaire)))
      return
    }
    // Whoever uses the keyboard goes on in the fields; a pointer may choose more panels.
    isToBeFilledIn.current = isKeyboardFocusShown()
    setObservationQuestionnaires([...chosen, questionnaire])
  }
  return (
    <View style={{ gap: 10 }}>
      <PanelChooser chosen={chosen} toggle={useStable(toggle)} />
      {chosen.map((questionnaire, index) => (
        <View key={panelIdOf(questionnaire)} ref={index === chosen.length - 1 ? latestPanel : undefined}>
          <PanelFields
            questionnaire={questionnaire}
            response={responseTo(questionnaire, responses)}
            report={report}
          />
        </View>
      ))}
    </View>
  )
}
