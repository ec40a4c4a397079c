import { Circle, Flex } from '@zelto/ui-kit/core/layout'
import { useDynamicFormContext } from './FormContext'

/** A dot for each page of a form of content. */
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
          // Without it the other dots could hardly be seen.
          borderColor="gray700"
          borderWidth="thin"
        />
      ))}
    </Flex>
  )
}
