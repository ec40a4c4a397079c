import { namesEmergencyNumber } from '@zelto/components/content/emergency'
import { type BiomarkerReading } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import { ReadingsPage } from '@zelto/experiences/biomarkers/ReadingsPage'
import { useAnnouncedPage } from '@zelto/platform/announcements'
import { useIsUsable } from '@zelto/platform/navigation'
import { LatePressShield } from '@zelto/platform/navigation/LatePressShield'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { Children, type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ButtonBar } from '../../components/layout/ButtonBar'
import { MAX_CONTENT_WIDTH, ScreenWidthProvider } from '../../components/layout/ScreenWidth'

/** The space above a badge for a banner, which says for some seconds that the reading was sent. No other page has that banner. */
const BANNER_HEIGHT = 96

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  column: { flexGrow: 1, alignSelf: 'center', paddingVertical: Space[7] },
  lowColumn: { paddingVertical: Space[3] },
  middle: { justifyContent: 'center', paddingTop: BANNER_HEIGHT },
  bottom: { justifyContent: 'flex-end' },
  // At the page's end, also if the text is short.
  buttonsBelowText: { flexDirection: 'row', gap: Space[4], marginTop: 'auto', paddingTop: Space[4] },
  button: { flex: 1 },
})

interface Props {
  /** What screen readers on phones say when the page opens. In a browser they read the whole page. */
  announcement?: string
  /** One or more buttons, side by side. */
  footer: ReactNode
  /** The glucose, the high ketones or the blood pressure that the content is about. Stands above it. */
  glucose?: BiomarkerReading
  /** Where the content stands if it is lower than the page. Only a badge is in the middle. A question is directly above its answers. */
  contentAt?: 'top' | 'middle' | 'bottom'
  children?: ReactNode
}

/** The layout of the modals that open after a reading: content that scrolls, and buttons below it, mostly in a bar. */
export const ResponsePage = ({ announcement = '', footer, glucose, contentAt = 'top', children }: Props) => {
  const content = useRef<View>(null)
  const isEmergency = namesEmergencyNumber(announcement)
  // On small phones, a bar with the buttons would hide the emergency number, above all in Spanish. Answers to a question always stay in
  // view.
  const areButtonsBelowText = useIsLowWindow() && isEmergency && contentAt === 'top'
  const buttons = (
    <>
      {Children.map(footer, button => (
        <View style={styles.button}>{button}</View>
      ))}
      {/* Ignores presses for a moment when the buttons appear or move, because a press may have been meant for something else. */}
      {useIsUsable() && <LatePressShield holdsBack staysWhilePressed key={Children.count(footer)} />}
    </>
  )
  return (
    <View style={styles.page}>
      <ScreenWidthProvider>
        <ReadingsPage
          ref={content}
          {...useAnnouncedPage(content, announcement)}
          readings={glucose ? [glucose] : []}
          isEmergency={isEmergency}
        >
          <ContentContainer
            maxWidth={MAX_CONTENT_WIDTH}
            style={[
              styles.column,
              useIsLowWindow() && styles.lowColumn,
              contentAt !== 'top' && styles[contentAt],
            ]}
          >
            {children}
            {areButtonsBelowText && <View style={styles.buttonsBelowText}>{buttons}</View>}
          </ContentContainer>
        </ReadingsPage>
      </ScreenWidthProvider>
      {!areButtonsBelowText && <ButtonBar>{buttons}</ButtonBar>}
    </View>
  )
}
