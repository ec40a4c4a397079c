import { Colors } from '@zelto/theme/colors'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { type ComponentProps, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import SectionHeader from '../../components/text/SectionHeader'

const styles = StyleSheet.create({ section: { backgroundColor: Colors.white } })

interface Props extends Pick<ComponentProps<typeof SectionHeader>, 'icon' | 'label' | 'labelMessage'> {
  /** More properties for the heading. */
  headerProps?: ComponentProps<typeof SectionHeader>
  /** Whether the section keeps its children away from the sides of the page. Rows that can be pressed need the whole width. */
  gutters?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A part of a menu or of a page with a white background, and a heading if there is a label. */
const MenuSection = ({ icon, label, labelMessage, headerProps, gutters, style, children }: Props) => (
  <View style={[styles.section, style]}>
    <ContentContainer gutters={gutters}>
      {(label || labelMessage) && (
        <SectionHeader icon={icon} label={label} labelMessage={labelMessage} {...headerProps} />
      )}
      {children}
    </ContentContainer>
  </View>
)

export default MenuSection
