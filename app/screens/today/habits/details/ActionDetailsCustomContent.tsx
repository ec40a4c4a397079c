/*
 * Turns a list of sections into headings and paragraphs, in the order given. Keys are positions,
 * so equal texts don't clash, and an empty list renders nothing.
 */
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { type ActionDetailsSection } from '@zelto/wire/patientActions'
import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import SectionHeader from '../../../../components/text/SectionHeader'

const styles = StyleSheet.create({ section: { paddingVertical: Space[2], gap: Space[3] } })

interface Props {
  customContents: ActionDetailsSection[]
  /**
   * Applies to the paragraphs only, not to the headings. The footer of the details passes
   * "explanatory" and centers its texts, while the body leaves both props out.
   */
  textType?: ComponentProps<typeof AppText>['type']
  textAlignment?: ComponentProps<typeof AppText>['alignment']
}

/** Shows texts that the care team has written for a habit, each with an optional heading. */
export const ActionDetailsCustomContent = ({ customContents, textType, textAlignment }: Props) =>
  customContents.map(({ heading, contents }, index) => (
    <View key={index} style={styles.section}>
      {heading && <SectionHeader label={heading} showSeparator={false} bottomMargin={false} />}
      {contents.map((text, paragraph) => (
        <AppText key={paragraph} type={textType} alignment={textAlignment}>
          {text}
        </AppText>
      ))}
    </View>
  ))
