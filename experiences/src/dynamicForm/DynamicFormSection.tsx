import { useTheme } from '@zelto/components/styled'
import { Heading } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useIsShown } from '@zelto/forms/useIsShown'
import { iconNamed } from '@zelto/icons/iconNamed'
import {
  type DynamicFormInterpolation,
  type DynamicFormQuestionSchema,
  type DynamicFormSectionSchema,
} from '@zelto/wire/dynamicForm'
import { View } from 'react-native'
import { Descriptions } from './Descriptions'
import { DynamicFormQuestion } from './DynamicFormQuestion'
import { findMessage } from './formRules'
import { useInterpolationValues } from './interpolation'
import { NamedIcon } from './NamedIcon'
import { SectionIcon } from './SectionIcon'

/** The heading of a section, the paragraphs below it, and its icon. */
const SectionHeader = ({ schema }: { schema: DynamicFormSectionSchema }) => {
  const theme = useTheme()
  const values = useInterpolationValues(schema.interpolation)
  const heading = findMessage(schema.heading)
  // Unlike the heading of a page, that of a section has no placeholders. So it needs no `values`.
  const headingText = useMessageText(heading)
  const descriptions = schema.description ?? []
  const hasIcon = !!iconNamed(schema.icon)
  if (!heading && !descriptions.length && !hasIcon) return null
  return (
    <View style={{ marginBottom: theme.dynamicFormsSectionInfoSpacing }}>
      {heading && <Heading size={2}>{headingText}</Heading>}
      <Descriptions
        texts={descriptions}
        values={values}
        spacing={theme.dynamicFormsSectionDescriptionSpacing}
      />
      {hasIcon && (
        <SectionIcon>
          <NamedIcon name={schema.icon} width={120} height={120} />
        </SectionIcon>
      )}
    </View>
  )
}

interface QuestionProps {
  question: DynamicFormQuestionSchema
  interpolation?: DynamicFormInterpolation
}

const SectionQuestion = ({ question, interpolation }: QuestionProps) =>
  useIsShown(question.showWhen) ? (
    <DynamicFormQuestion question={question} id={question.key} interpolation={interpolation} />
  ) : null

/** A part of a page: a header, and the questions whose conditions hold for the current answers. */
export const DynamicFormSection = ({ schema }: { schema: DynamicFormSectionSchema }) => {
  if (!useIsShown(schema.showWhen)) return null
  return (
    <View style={{ alignItems: schema.sectionAlignment ?? 'stretch' }}>
      <SectionHeader schema={schema} />
      {schema.questions.map((question, index) => (
        // Two questions may have the same key, if only one of them is shown at a time.
        <SectionQuestion
          key={`${index} ${question.key}`}
          question={question}
          interpolation={schema.interpolation}
        />
      ))}
    </View>
  )
}
