/*
 * Shows the text components, partly from a list found at run time. The exports of textFamily are
 * filtered down to components, and each becomes a sample under its own name with the same message.
 * The Tessor texts are shown by size, colour and weight, where each line mostly names the variant
 * it is set in.
 */
import { BlockText } from '@zelto/components/text/BlockText'
import { Heading, TessorBody, TessorLabel, TessorTextLink } from '@zelto/components/text/tessorText'
import * as family from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { type ComponentType } from 'react'
import { type Page } from '../Page'

/**
 * Keeps the exports that begin with a capital letter but not with Styled: Body passes, while
 * StyledBody or bodyStyle would not. A new export that fits appears in the gallery by itself. The
 * cast claims that what is left are components taking a message, which the compiler can't check,
 * so a capitalised export of another kind would fail only when rendered.
 */
const styles = Object.entries(family).filter(([name]) => /^(?!Styled)[A-Z]/.test(name)) as unknown as [
  string,
  ComponentType<{ message: object }>,
][]
const COLOURS = ['base', 'subdued', 'primary', 'secondary', 'success', 'danger', 'warning'] as const

/**
 * The generated samples are spread first, so a sample written out below would replace a generated
 * one of the same name.
 */
export const texts: Page = {
  title: 'Texts',
  samples: {
    ...Object.fromEntries(
      styles.map(([name, Text]) => [name, () => <Text message={messages.glucoseReflectionNutritionGuide} />]),
    ),
    'Heading 1 to 4': () =>
      ([1, 2, 3, 4] as const).map(size => (
        <Heading key={size} size={size}>
          The lazy dog
        </Heading>
      )),
    'TessorBody, sizes': () =>
      (['xsmall', 'small', 'regular', 'large', 'xlarge'] as const).map(size => (
        <TessorBody key={size} size={size}>
          {size}
        </TessorBody>
      )),
    'TessorBody, colours': () =>
      COLOURS.map(color => (
        <TessorBody key={color} color={color}>
          {color}
        </TessorBody>
      )),
    'TessorBody, weights': () =>
      (['light', 'regular', 'semibold', 'bold', '700'] as const).map(weight => (
        <TessorBody key={weight} weight={weight}>
          {weight}
        </TessorBody>
      )),
    'TessorLabel, sizes': () =>
      (['small', 'regular', 'large'] as const).map(size => (
        <TessorLabel key={size} size={size}>
          {size}
        </TessorLabel>
      )),
    TessorTextLink: () => (
      <TessorTextLink link="mailto:someone@example.com">someone@example.com</TessorTextLink>
    ),
    BlockText: () => <BlockText width={200} height={60} text="A box of a fixed size with italic text" />,
  },
}
