/*
 * Wraps the shared `SkillsHome` in a scrolling page and decides what happens when a lesson is
 * chosen. `SkillsHome` calls `openLesson` with the lesson's URL, which records the click and then
 * shows the lesson in a modal, so this page stays mounted beneath it.
 */
import { SkillsHome } from '@zelto/experiences/skills/SkillsHome'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { ScrollView, StyleSheet } from 'react-native'
import { ClickableElement } from '../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import { navigateToBasicModal } from '../../navigation/modals'
import { ResourceWebView } from './ResourceWebView'

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: Sizes.GUTTER_SIZE, paddingBottom: Space[4] },
})

/** The skills, whose lessons open above them. */
export const SkillsHomePage = ({ componentId }: { componentId: string }) => {
  // The URL is used as it comes, often just a path such as `/skills/sleep`. `ResourceWebView`
  // resolves it later, so the click is recorded with the unresolved path.
  const openLesson = (url: string) => {
    logClickEvent(ClickableElement.SkillsItem, getCommonProperties(componentId, url))
    // Nothing waits for the modal to open.
    void navigateToBasicModal({
      titleText: intlFormatMessage(messages.resourceCenter),
      children: <ResourceWebView source={{ uri: url }} />,
    })
  }
  return (
    // With `tabIndex` the keyboard can scroll it.
    <ScrollView tabIndex={0} keyboardShouldPersistTaps="always" contentContainerStyle={styles.page}>
      <ContentContainer>
        <SkillsHome navigationFn={openLesson} />
      </ContentContainer>
    </ScrollView>
  )
}
