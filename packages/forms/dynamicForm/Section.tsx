import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex, Margin } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type KitIconName } from '@zelto/ui-kit/icons/iconComponents'
import { type FormsPackageQuestionSchema, type FormsPackageSectionSchema } from '@zelto/wire/formsPackageForm'
import { useEffect, useMemo } from 'react'
import { useFormContext } from 'react-hook-form'
import { questionsOf } from '../engine/conditions'
import { useHolds } from '../useHolds'
import { QuestionField } from './QuestionField'
import { useFormTexts } from './useFormTexts'

const SectionHeader = ({ heading, description = [], icon, interpolation }: FormsPackageSectionSchema) => {
  const textAt = useFormTexts(interpolation)
  if (!heading && !description.length && !icon) return null
  return (
    <Flex direction="column" gap={1.5}>
      {heading && <HeadingText size={2} weight="bold" text={textAt(heading)} />}
      {description.map((path, index) => (
        // Texts may repeat, and their order never changes.
        <BodyText key={index} text={textAt(path)} />
      ))}
      {icon && (
        <Margin top={2}>
          <Flex justify="center">
            <Icon name={icon as KitIconName} width={120} height={120} />
          </Flex>
        </Margin>
      )}
    </Flex>
  )
}

const ShownQuestion = ({ question }: { question: FormsPackageQuestionSchema }) => {
  const { clearErrors } = useFormContext()
  // Nobody could mend the error of a question that is no longer shown.
  useEffect(() => () => clearErrors(question.key), [clearErrors, question.key])
  return <QuestionField question={question} />
}

const SectionQuestion = ({ question }: { question: FormsPackageQuestionSchema }) =>
  useHolds(question.showWhen) ? <ShownQuestion question={question} /> : null

export const Section = ({ section }: { section: FormsPackageSectionSchema }) => {
  const questions = useMemo(
    () =>
      questionsOf(section).map(question => ({
        ...question,
        interpolation: question.interpolation ?? section.interpolation,
      })),
    [section],
  )
  return useHolds(section.showWhen) ? (
    <Flex direction="column" gap={2.5}>
      <SectionHeader {...section} />
      {questions.length > 0 && (
        <Flex direction="column" gap={3}>
          {questions.map((question, place) => (
            // Questions with opposite conditions may have the same key.
            <SectionQuestion key={`${place} ${question.key}`} question={question} />
          ))}
        </Flex>
      )}
    </Flex>
  ) : null
}
