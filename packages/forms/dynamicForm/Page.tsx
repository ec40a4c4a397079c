import { messages } from '@zelto/translations/messages'
import { ErrorText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { type FormsPackagePageSchema } from '@zelto/wire/formsPackageForm'
import { View } from 'react-native'
import { useLogEvent } from '../useLogEvent'
import { usePageStart } from '../usePageStart'
import { useDynamicFormContext } from './DynamicFormContext'
import { generateEventTitle } from './generateEventTitle'
import { InfoSection } from './InfoSection'
import { Section } from './Section'

/** A page with its heading and sections. */
const PageView = ({ page }: { page: FormsPackagePageSchema }) => {
  const { formEventTitle, onLogEvent } = useDynamicFormContext()
  useLogEvent(generateEventTitle(page.heading, 'Page', formEventTitle), onLogEvent)
  return (
    <Flex direction="column" gap={3} testID={page.testID && `dynamic-form-${page.testID}-page`}>
      <InfoSection {...page} />
      {page.sections?.map((section, index) => (
        // Two sections may have the same heading, and the order never changes.
        <Section key={index} section={section} />
      ))}
    </Flex>
  )
}

/** The visible page of the form, or a notice if the form has no page with the number that the host asks for. */
export const Page = () => {
  const { currentPage, visit } = useDynamicFormContext()
  return (
    <View key={visit} {...usePageStart(visit)}>
      {currentPage ? (
        <PageView page={currentPage} />
      ) : (
        <ErrorText textAlign="center" text={messages.noPageExists} />
      )}
    </View>
  )
}
