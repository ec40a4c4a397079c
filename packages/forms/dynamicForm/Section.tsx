import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex, Margin } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type KitIconName } from '@zelto/ui-kit/icons/iconComponents'
import { type FormsPackageSectionSchema } from '@zelto/wire/formsPackageForm'
import { type ComponentProps, useEffect } from 'react'
import { useFormContext } from 'react-hook-form'
import { useIsShown } from '../useIsShown'
import { QuestionField } from './QuestionField'
import { useFormTexts } from './useFormTexts'

/** The heading of a section, the paragraphs below it, and its icon. */
const SectionHeader = ({ heading, description, icon, interpolation }: FormsPackageSectionSchema) => {
  const { textAt, textsAt } = useFormTexts(interpolation)
  const headingText = textAt(heading)
  const paragraphs = textsAt(description)
  if (!headingText && !paragraphs.length && !icon) return null
  return (
    <Flex direction="column" gap={1.5}>
      {headingText && <HeadingText size={2} weight="bold" text={headingText} />}
      {paragraphs.map((text, index) => (
        // The same text may appear twice, and the order never changes.
        <BodyText key={index} text={text} />
      ))}
      {icon && (
        <Margin top={2}>
          <Flex justify="center">
            {/* Any name that the server sends. For an unknown one, the kit shows nothing. */}
            <Icon name={icon as KitIconName} width={120} height={120} />
          </Flex>
        </Margin>
      )}
    </Flex>
  )
}

type QuestionProps = Pick<ComponentProps<typeof QuestionField>, 'question' | 'interpolation'>

/** A question whose conditions hold. */
const ShownQuestion = ({ question, interpolation }: QuestionProps) => {
  const { clearErrors } = useFormContext()
  // When the question is hidden, its error goes with it. Nobody could correct the answer any more.
  useEffect(() => () => clearErrors(question.key), [clearErrors, question.key])
  return <QuestionField question={question} interpolation={interpolation} />
}

const SectionQuestion = (props: QuestionProps) =>
  useIsShown(props.question.showWhen) ? <ShownQuestion {...props} /> : null

/** A part of a page: a header, and the questions whose conditions hold for the current answers. */
export const Section = ({ section }: { section: FormsPackageSectionSchema }) => {
  const { showWhen, questions, interpolation } = section
  if (!useIsShown(showWhen)) return null
  return (
    <Flex direction="column" gap={2.5}>
      <SectionHeader {...section} />
      {questions.length > 0 && (
        <Flex direction="column" gap={3}>
          {questions.map((question, index) => (
            // Two questions may have the same key, if only one of them is shown at a time.
            <SectionQuestion
              key={`${index} ${question.key}`}
              question={question}
              // What the placeholders in its texts stand for, unless the question says so itself.
              interpolation={interpolation}
            />
          ))}
        </Flex>
      )}
    </Flex>
  )
}
