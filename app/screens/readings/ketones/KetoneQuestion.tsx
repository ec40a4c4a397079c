import { whenIdle } from '@zelto/platform/idle'
import { AppText } from '@zelto/theme/AppText'
import { useEffect, useId } from 'react'
import { View } from 'react-native'
import { getBiomarkerFeedback } from '../../../actions/readings/getBiomarkerFeedback'
import { KETONES_API_ENDPOINT } from '../../../api/endpoints'
import FormLabel from '../../../components/text/FormLabel'
import {
  clearTroubleshootingOptions,
  selectTroubleshootingOption,
} from '../../../store/creators/biomarkerFeedback'
import { useDispatch, useSelector } from '../../../store/hooks'
import { getReflection, getSelectedTroubleshootingOptions } from '../../../store/slices/biomarkerFeedback'
import TroubleshootingOptions from './TroubleshootingOptions'

// The back end may ask what has changed the patient's ketones. It calls that a "reflection", which has a title and a question,
// and the answers to tick are "troubleshooting options". The store has both.

/**
 * Returns the theme of the question, and what the patient has answered, as the back end wants it together with the reading. The
 * answer is an empty record if there is no question or nothing is ticked.
 */
export const useKetoneAnswer = () => {
  const { title, key: theme, content } = useSelector(getReflection) ?? {}
  const shownKeys = content?.[0]?.answer_options?.map(({ mapper_key, label }) => mapper_key ?? label)
  // Without what was ticked for an earlier question, which was shown until this one had loaded.
  const tickedOptions = useSelector(getSelectedTroubleshootingOptions).filter(key => shownKeys?.includes(key))
  const hasAnswer = title && theme && tickedOptions.length > 0
  return { theme, answer: hasAnswer ? { title, theme, answers: { [title]: tickedOptions } } : {} }
}

/**
 * The question with its options to tick, or nothing if there is none. While the question is being loaded, the one for an earlier reading is
 * shown, if the store still has it.
 */
export const KetoneQuestion = () => {
  const dispatch = useDispatch()
  const labelId = useId()
  // The store may still have the options that were ticked for an earlier reading.
  useEffect(() => {
    dispatch(clearTroubleshootingOptions())
    void whenIdle().then(() => dispatch(getBiomarkerFeedback(KETONES_API_ENDPOINT)))
  }, [dispatch])

  const reflection = useSelector(getReflection)
  const selectedOptions = useSelector(getSelectedTroubleshootingOptions)
  const question = reflection?.content?.[0]
  if (!question) return null

  // Each option needs a text to show and a key to send. `label`, the second line of an option, can serve as both. "None of these"
  // has no second line, only a title and a key.
  const options = question.answer_options?.filter(
    ({ title, label, mapper_key }) => label || (title && mapper_key),
  )
  return (
    <View role="group" aria-labelledby={labelId}>
      <FormLabel nativeID={labelId}>{reflection.title}</FormLabel>
      <AppText type="explanatory">{question.question}</AppText>
      <TroubleshootingOptions
        options={options ?? []}
        selectedOptions={selectedOptions}
        handleSelect={key => dispatch(selectTroubleshootingOption(key))}
      />
    </View>
  )
}
