import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Heading4 } from '../text/textFamily'

const styles = StyleSheet.create({
  heading: { ...getFontFamilyAndWeight('Standard', 'bold'), lineHeight: 26 },
})

/** The heading of a section in a recipe or a food, such as "Ingredients". */
export const SectionHeading = ({ message }: Pick<ComponentProps<typeof Heading4>, 'message'>) => (
  <Heading4 message={message} style={styles.heading} />
)
