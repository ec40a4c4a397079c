import { Card } from '@zelto/components/cards/Card'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { Sizes } from '@zelto/theme/sizes'
import { type ComponentProps, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import SectionHeader from '../../components/text/SectionHeader'

const styles = StyleSheet.create({
  // Cuts off what a pressed row would colour beyond the corners.
  section: { marginHorizontal: Sizes.GUTTER_SIZE_LARGE, overflow: 'hidden' },
})

interface Props extends Pick<ComponentProps<typeof SectionHeader>, 'icon' | 'label' | 'labelMessage'> {
  /** More properties for the heading. */
  headerProps?: ComponentProps<typeof SectionHeader>
  /** Whether the section keeps its children away from the sides of the card. Rows that can be pressed need the whole width. */
  gutters?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A part of a menu or of a page on a card of its own, with a heading if there is a label. */
const MenuSection = ({ icon, label, labelMessage, headerProps, gutters, style, children }: Props) => (
  <Card style={[styles.section, style]}>
    <ContentContainer gutters={gutters}>
      {(label || labelMessage) && (
        <SectionHeader icon={icon} label={label} labelMessage={labelMessage} {...headerProps} />
      )}
      {children}
    </ContentContainer>
  </Card>
)

export default MenuSection
