import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { type FormsPackagePageSchema } from '@zelto/wire/formsPackageForm'
import { useScreenChecks } from '../useScreenChecks'
import { useFormTexts } from './useFormTexts'

/** The header of a page: its heading and the paragraphs below it. Shows nothing if the page has neither. */
export const InfoSection = ({ heading, description, interpolation }: FormsPackagePageSchema) => {
  const { isScreenSmall } = useScreenChecks()
  const { textAt, textsAt } = useFormTexts(interpolation)
  const headingText = textAt(heading)
  const paragraphs = textsAt(description)
  if (!headingText && !paragraphs.length) return null
  return (
    <Flex direction="column" gap={2}>
      {headingText && <HeadingText size={isScreenSmall ? 2 : 1} weight="bold" text={headingText} />}
      {paragraphs.length > 0 && (
        <Flex direction="column" gap={1.5}>
          {paragraphs.map((text, index) => (
            // The same text may appear twice, and the order never changes.
            <BodyText key={index} text={text} />
          ))}
        </Flex>
      )}
    </Flex>
  )
}
