import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../styled'
import { Heading4 } from '../text/textFamily'
import { type QuestionnaireItem } from './fhir'
import { type FhirQuestionItemProps } from './FhirQuestionItem'
import { NestedQuestions } from './NestedQuestions'

/** Puts the questions of subgroups in the place of these: a panel of lab results stores all its values side by side. */
const withoutSubgroups = (items: QuestionnaireItem[] = []) =>
  items.flatMap(item => (item.type === 'group' ? (item.item ?? []) : item))

/**
 * A group of questions under a heading. The response gets an item for the group as soon as the group is shown, so it also names the
 * groups without any answers. Of `style`, only the direction and alignment of the questions are used.
 */
export const QuestionGroup = ({
  questionItem: { linkId, text, code, item: items },
  questionnaireResponseItem,
  setQuestionnaireResponseItem,
  contained,
  onLayout,
  style,
}: FhirQuestionItemProps) => {
  const { questionItemHeadingBorderColor } = useTheme()
  const { flexDirection = 'row', alignItems = 'center', justifyContent } = StyleSheet.flatten(style) ?? {}

  const isInResponse = questionnaireResponseItem?.linkId === linkId
  const unansweredGroup = { linkId, item: [] }
  const addToResponse = useEffectEvent(() => setQuestionnaireResponseItem(unansweredGroup))
  useEffect(() => {
    if (!isInResponse) addToResponse()
  }, [isInResponse, linkId])

  return (
    <View onLayout={onLayout}>
      <View
        style={{ marginBottom: 32, borderBottomWidth: 1, borderBottomColor: questionItemHeadingBorderColor }}
      >
        <Heading4 style={{ fontWeight: '600', lineHeight: 28 }}>{code?.[0]?.display ?? text}</Heading4>
      </View>
      <View style={{ flexWrap: 'wrap', flexDirection, alignItems, justifyContent }}>
        <NestedQuestions
          questions={withoutSubgroups(items)}
          parentResponse={isInResponse ? questionnaireResponseItem : unansweredGroup}
          setParentResponse={setQuestionnaireResponseItem}
          contained={contained}
        />
      </View>
    </View>
  )
}
