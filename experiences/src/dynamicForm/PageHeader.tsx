import { useTheme } from '@zelto/components/styled'
import { Heading } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useScreenChecks } from '@zelto/forms/useScreenChecks'
import { type DynamicFormPageSchema } from '@zelto/wire/dynamicForm'
import { View } from 'react-native'
import { Descriptions } from './Descriptions'
import { findMessage } from './formRules'
import { useInterpolationValues } from './interpolation'

/** Whether the first section has no heading of its own, so that its text stands directly below the heading of the page. */
const beginsWithText = ({ sections: [first] }: DynamicFormPageSchema) =>
  // A section with conditions may be hidden.
  !!first?.description?.length && !findMessage(first.heading) && !first.showWhen?.length

/** The heading of a page and the paragraphs below it. Shows nothing if the page has neither. */
export const PageHeader = ({ page }: { page: DynamicFormPageSchema }) => {
  const theme = useTheme()
  const { isScreenSmall } = useScreenChecks()
  const values = useInterpolationValues(page.interpolation)
  const heading = findMessage(page.heading)
  const headingText = useMessageText(heading, values)
  const descriptions = page.description ?? []
  if (!heading && !descriptions.length) return null
  // The text of the section stands as near to the heading as a text of the page would. It brings a margin of its own.
  const marginBottom =
    !descriptions.length && beginsWithText(page)
      ? theme.dynamicFormsPageDescriptionSpacing - theme.dynamicFormsSectionDescriptionSpacing
      : theme.dynamicFormsPageInfoSpacing
  return (
    <View style={{ marginBottom }}>
      {heading && <Heading size={isScreenSmall ? 2 : 1}>{headingText}</Heading>}
      <Descriptions texts={descriptions} values={values} spacing={theme.dynamicFormsPageDescriptionSpacing} />
    </View>
  )
}
