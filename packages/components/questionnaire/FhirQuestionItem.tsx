import { useEffect, useEffectEvent } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Heading4 } from '../text/textFamily'
import { type QuestionnaireItem, type ResponseItem, type ValueSet } from './fhir'
import { FhirQuestionItemInput } from './FhirQuestionItemInput'
import { findResponse, setSubItemResponse } from './responses'

interface Props {
  questionItem: QuestionnaireItem
  questionnaireResponseItem?: ResponseItem
  setQuestionnaireResponseItem: (item: ResponseItem) => void
  contained?: ValueSet[]
  onLayout?: (event: LayoutChangeEvent) => void
  /** Its direction and alignment are those of a group's questions. */
  style?: StyleProp<ViewStyle>
}

/** Questions whose answers all stand in the same response item. */
const SubItems = ({
  items = [],
  response,
  setResponse,
  contained,
}: {
  items?: QuestionnaireItem[]
  response: ResponseItem
  setResponse: (item: ResponseItem) => void
  contained?: ValueSet[]
}) =>
  items.map(item => (
    <FhirQuestionItemInput
      key={item.linkId}
      itemData={item}
      questionnaireResponseItem={findResponse(item.linkId, response.item)}
      setQuestionnaireResponseItem={changed => setSubItemResponse(changed, response, setResponse)}
      contained={contained}
    />
  ))

const Group = ({
  questionItem: { linkId, text, code, item: items },
  questionnaireResponseItem,
  setQuestionnaireResponseItem,
  contained,
  onLayout,
  style,
}: Props) => {
  const { questionItemHeadingBorderColor } = useTheme()
  const { flexDirection = 'row', alignItems = 'center', justifyContent } = StyleSheet.flatten(style) ?? {}
  const startResponse = useEffectEvent(() => setQuestionnaireResponseItem({ linkId, item: [] }))
  const isStarted = questionnaireResponseItem?.linkId === linkId
  useEffect(() => {
    if (!isStarted) startResponse()
  }, [isStarted, linkId])
  return (
    <View onLayout={onLayout}>
      <View
        style={{ marginBottom: 32, borderBottomWidth: 1, borderBottomColor: questionItemHeadingBorderColor }}
      >
        <Heading4 style={{ fontWeight: '600', lineHeight: 28 }}>{code?.[0]?.display ?? text}</Heading4>
      </View>
      <View style={{ flexWrap: 'wrap', flexDirection, alignItems, justifyContent }}>
        <SubItems
          items={items?.flatMap(item => (item.type === 'group' ? (item.item ?? []) : item))}
          response={isStarted ? questionnaireResponseItem : { linkId, item: [] }}
          setResponse={setQuestionnaireResponseItem}
          contained={contained}
        />
      </View>
    </View>
  )
}

/** A question with those inside it, or a group of questions. */
export const FhirQuestionItem = (props: Props) => {
  const { questionItem, questionnaireResponseItem, setQuestionnaireResponseItem, contained, onLayout } = props
  if (questionItem.type === 'group') return <Group {...props} />
  return (
    <View onLayout={onLayout} style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }}>
      <FhirQuestionItemInput
        itemData={questionItem}
        {...{ questionnaireResponseItem, setQuestionnaireResponseItem, contained }}
      />
      <SubItems
        items={questionItem.item}
        response={questionnaireResponseItem ?? { linkId: questionItem.linkId }}
        setResponse={setQuestionnaireResponseItem}
        contained={contained}
      />
    </View>
  )
}
