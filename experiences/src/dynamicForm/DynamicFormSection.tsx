import { useTheme } from '@zelto/components/styled'
import { Heading } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useHolds } from '@zelto/forms/useHolds'
import { iconNamed } from '@zelto/icons/iconNamed'
import {
  type DynamicFormInterpolation,
  type DynamicFormQuestionSchema,
  type DynamicFormSectionSchema,
} from '@zelto/wire/dynamicForm'
import { createElement } from 'react'
import { View } from 'react-native'
import { Descriptions } from './Descriptions'
import { DynamicFormQuestion } from './DynamicFormQuestion'
import { findMessage } from './formRules'
import { useInterpolationValues } from './interpolation'
import { SectionIcon } from './SectionIcon'

const SectionHeader = ({ schema }: { schema: DynamicFormSectionSchema }) => {
  const theme = useTheme()
  const values = useInterpolationValues(schema.interpolation)
  const message = findMessage(schema.heading)
  const text = useMessageText(message)
  const icon = iconNamed(schema.icon)
  if (!message && !schema.description?.length && !icon) return null
  return (
    <View style={{ marginBottom: theme.dynamicFormsSectionInfoSpacing }}>
      {message && <Heading size={2}>{text}</Heading>}
      <Descriptions
        texts={schema.description ?? []}
        values={values}
        spacing={theme.dynamicFormsSectionDescriptionSpacing}
      />
      {icon && <SectionIcon>{createElement(icon, { width: 120, height: 120 })}</SectionIcon>}
    </View>
  )
}

interface QuestionProps {
  question: DynamicFormQuestionSchema
  interpolation?: DynamicFormInterpolation
}

const SectionQuestion = ({ question, interpolation }: QuestionProps) =>
  useHolds(question.showWhen) ? (
    <DynamicFormQuestion question={question} id={question.key} interpolation={interpolation} />
  ) : null

export const DynamicFormSection = ({ schema }: { schema: DynamicFormSectionSchema }) => {
  if (!useHolds(schema.showWhen)) return null
  return (
    <View style={{ alignItems: schema.sectionAlignment ?? 'stretch' }}>
      <SectionHeader schema={schema} />
      {schema.questions.map((question, place) => (
        // Questions with opposite conditions may have the same key.
        <SectionQuestion
          key={`${place} ${question.key}`}
          question={question}
          interpolation={schema.interpolation}
        />
      ))}
    </View>
  )
}
