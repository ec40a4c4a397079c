import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import FooterBar from '../../components/layout/FooterBar'
import { navigateTo } from '../../navigation/router'
import { HR_LOVE_FORM_URL } from '../../settings'
import { useSelector } from '../../store/hooks'
import { selectUserParticipantSubtype } from '../../store/slices/user'

const styles = StyleSheet.create({
  // The shadow below the bar would be in view beside the round corners of the tab bar.
  bar: { flexDirection: 'column', shadowOpacity: 0, elevation: 0 },
  column: { gap: Space[3], paddingHorizontal: 0 },
})

/** Leads to the form for the note, which is outside the programme. */
export const HrLoveStickyCta = () => {
  const subtype = useSelector(selectUserParticipantSubtype) ?? ''
  return (
    <FooterBar style={styles.bar}>
      <ContentColumn fills={false} style={styles.column}>
        {/* The page above needs the room when the font is large. */}
        <AppText bold alignment="center" maxFontSizeMultiplier={1.1} message={messages.benefitsTeamCall} />
        <AppButton
          labelMessage={messages.giveThanks}
          onPress={() => navigateTo({ id: HR_LOVE_FORM_URL + encodeURIComponent(subtype) })}
        />
        <AppText
          alignment="center"
          size={4}
          maxFontSizeMultiplier={1.1}
          message={messages.commentsAreAnonymous}
        />
      </ContentColumn>
    </FooterBar>
  )
}
