import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex, Margin } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type KitIconName } from '@zelto/ui-kit/icons/iconComponents'
import { type FormsPackageSectionSchema } from '@zelto/wire/formsPackageForm'
import { type ComponentProps, useEffect } from 'react'
import { useFormContext } from 'react-hook-form'
import { useHolds } from '../useHolds'
import { QuestionField } from './QuestionField'
import { useFormTexts } from './useFormTexts'

const SectionHeader = ({ heading, description, icon, interpolation }: FormsPackageSectionSchema) => {
  const { textAt, textsAt } = useFormTexts(interpolation)
  const title = textAt(heading)
  const paragraphs = textsAt(description)
  if (!title && !paragraphs.length && !icon) return null
  return (
    <Flex direction="column" gap={1.5}>
      {title && <HeadingText size={2} weight="bold" text={title} />}
      {paragraphs.map((text, index) => (
        // Texts may repeat, and their order never changes.
        <BodyText key={index} text={text} />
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

type QuestionProps = Pick<ComponentProps<typeof QuestionField>, 'question' | 'interpolation'>

const ShownQuestion = ({ question, interpolation }: QuestionProps) => {
  const { clearErrors } = useFormContext()
  // Nobody could mend the error of a question that is no longer shown.
  useEffect(() => () => clearErrors(question.key), [clearErrors, question.key])
  return <QuestionField question={question} interpolation={interpolation} />
}

const SectionQuestion = (props: QuestionProps) =>
  useHolds(props.question.showWhen) ? <ShownQuestion {...props} /> : null

export const Section = ({ section }: { section: FormsPackageSectionSchema }) =>
  useHolds(section.showWhen) ? (
    <Flex direction="column" gap={2.5}>
      <SectionHeader {...section} />
      {section.questions.length > 0 && (
        <Flex direction="column" gap={3}>
          {section.questions.map((question, place) => (
            // Questions with opposite conditions may have the same key.
            <SectionQuestion
              key={`${place} ${question.key}`}
              question={question}
              interpolation={section.interpolation}
            />
          ))}
        </Flex>
      )}
    </Flex>
  ) : null
