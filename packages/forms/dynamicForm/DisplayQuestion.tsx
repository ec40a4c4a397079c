/*
 * Renders a static block for a question that collects nothing: optional icon, label as heading and
 * helper text, in that order, each left out when empty.
 */
import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type KitIconName } from '@zelto/ui-kit/icons/iconComponents'
import { type QuestionFieldProps } from './QuestionFieldProps'

/**
 * Maps the flex alignment of the column to the matching text alignment, so wrapped lines follow
 * the same edge as the icon.
 */
const TEXT_ALIGN = { 'flex-start': 'left', center: 'center', 'flex-end': 'right' } as const

/** A "question" that asks nothing: an icon, a heading and a text. */
export const DisplayQuestion = ({ question, field }: QuestionFieldProps) => {
  // Missing or null data falls back to an empty object, which gives no icon and centred content.
  const { icon, align = 'center' } = question.data ?? {}
  const textAlign = TEXT_ALIGN[align]
  return (
    <Flex direction="column" gap={2} align={align}>
      {icon && <Icon name={icon as KitIconName} width={128} height={128} />}
      {field.label && <HeadingText size={3} textAlign={textAlign} text={field.label} />}
      {field.helperText && <BodyText textAlign={textAlign} text={field.helperText} />}
    </Flex>
  )
}
