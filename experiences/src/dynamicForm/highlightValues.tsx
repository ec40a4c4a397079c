import { TessorBody } from '@zelto/components/text/tessorText'

/** Makes some of the values of a message bold and red. `highlighted` has their names. */
export const highlightValues = (values: Record<string, string>, highlighted: readonly string[]) => ({
  ...values,
  ...Object.fromEntries(
    highlighted.map(name => [
      name,
      <TessorBody key={name} size="small" weight="bold" color="danger" lineHeightMultiplier={1.5}>
        {values[name]}
      </TessorBody>,
    ]),
  ),
})
