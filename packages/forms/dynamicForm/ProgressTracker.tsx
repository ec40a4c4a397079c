import { Circle, Flex } from '@zelto/ui-kit/core/layout'
import { useDynamicFormContext } from './DynamicFormContext'

/** A dot for each page, with that of the visible page in dark. Only forms of the type "content" have them. */
export const ProgressTracker = () => {
  const { formType, pageData } = useDynamicFormContext()
  if (formType === 'questionnaire') return null
  return (
    <Flex aria-hidden justify="center" wrap="wrap" gap={5}>
      {Array.from({ length: pageData.pageCount }, (_, index) => (
        <Circle
          key={index}
          size={12}
          backgroundColor={index === pageData.page ? 'gray700' : 'gray100'}
          // The light dots could hardly be seen without a border.
          borderColor="gray700"
          borderWidth="thin"
        />
      ))}
    </Flex>
  )
}
