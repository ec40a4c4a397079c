import { useState } from 'react'
import { Box } from '../../core/layout'
import {
  AccordionItem,
  type AccordionItemProps,
  type AccordionItemVariant,
  ControlledAccordionItem,
} from './AccordionItem'

interface ListProps {
  items: AccordionItemProps[]
  itemVariant?: AccordionItemVariant
}

/** Opening an item closes the one that was open. */
const ExclusiveItems = ({ items, itemVariant }: ListProps) => {
  const [openIndex, setOpenIndex] = useState(() => items.findIndex(item => item.initialState === 'open'))
  return items.map((item, index) => (
    <ControlledAccordionItem
      key={index}
      {...item}
      variant={itemVariant}
      isExpanded={index === openIndex}
      onPress={() => setOpenIndex(index === openIndex ? -1 : index)}
    />
  ))
}

interface AccordionProps extends ListProps {
  /** In an exclusive list at most one item is open. */
  variant?: 'default' | 'exclusive'
}

/** Headings that show and hide their panels. */
export const Accordion = ({ items, itemVariant, variant = 'default' }: AccordionProps) => {
  if (!items.length) return null
  return (
    <Box>
      {variant === 'exclusive' ? (
        <ExclusiveItems {...{ items, itemVariant }} />
      ) : (
        items.map((item, index) => <AccordionItem key={index} {...item} variant={itemVariant} />)
      )}
    </Box>
  )
}
