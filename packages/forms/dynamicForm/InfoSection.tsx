import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { type FormsPackagePageSchema } from '@zelto/wire/formsPackageForm'
import { useScreenChecks } from '../useScreenChecks'
import { useFormTexts } from './useFormTexts'

/** The heading of a page and the texts under it. */
export const InfoSection = ({ heading, description = [], interpolation }: FormsPackagePageSchema) => {
  const { isScreenSmall } = useScreenChecks()
  const textAt = useFormTexts(interpolation)
  return (
    <Flex direction="column" gap={2}>
      {heading && <HeadingText size={isScreenSmall ? 2 : 1} weight="bold" text={textAt(heading)} />}
      {description.length > 0 && (
        <Flex direction="column" gap={1.5}>
          {description.map((path, index) => (
            // Texts may repeat, and their order never changes.
            <BodyText key={index} text={textAt(path)} />
          ))}
        </Flex>
      )}
    </Flex>
  )
}
