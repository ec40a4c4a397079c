/*
 * Reads the schema from the surrounding form root, looks up its heading with the form's
 * placeholder values, and renders nothing if the path names no text. Small screens get size 2,
 * others size 1.
 */
import { HeadingText } from '@zelto/ui-kit/components/text/Text'
import { type ComponentProps } from 'react'
import { useScreenChecks } from '../useScreenChecks'
import { useDynamicFormContext } from './DynamicFormContext'
import { useFormTexts } from './useFormTexts'

/** The heading of the whole form, shown above its pages. */
export const FormHeader = ({ textAlign = 'left' }: Pick<ComponentProps<typeof HeadingText>, 'textAlign'>) => {
  const { schema } = useDynamicFormContext()
  const { isScreenSmall } = useScreenChecks()
  const text = useFormTexts(schema.interpolation).textAt(schema.heading)
  return text ? (
    <HeadingText size={isScreenSmall ? 2 : 1} weight="regular" textAlign={textAlign} text={text} />
  ) : null
}
