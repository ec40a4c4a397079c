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

const NONE = -1

/** Items of which at most one is open: opening one closes the other. */
const ExclusiveItems = ({ items, itemVariant }: ListProps) => {
  const [openIndex, setOpenIndex] = useState(() => items.findIndex(item => item.initialState === 'open'))
  return items.map((item, index) => (
    <ControlledAccordionItem
      key={index}
      {...item}
      variant={itemVariant}
      isExpanded={index === openIndex}
      onPress={() => setOpenIndex(index === openIndex ? NONE : index)}
    />
  ))
}

interface AccordionProps extends ListProps {
  /** In an "exclusive" accordion at most one item is open. */
  variant?: 'default' | 'exclusive'
}

/** A list of headings, each of which opens and closes a panel below it. */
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
