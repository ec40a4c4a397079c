/*
 * Fills a page with samples of spacing and layout parts. Most of them stand in Frame, whose grey
 * ground makes gaps and edges visible. The spaces are not listed by hand but read from the design
 * tokens, so a new space token appears by itself. Only Toggled has state, which its button flips.
 */
import { Button } from '@zelto/components/buttons/Button'
import { Collapsible } from '@zelto/components/layout/Collapsible'
import { Interpose } from '@zelto/components/layout/Interpose'
import { Column, Divider, Row, Spacer } from '@zelto/components/layout/layout'
import { WarningDisplay } from '@zelto/components/layout/WarningDisplay'
import { BodyEmphasized, BodySmall, BodySpaced } from '@zelto/components/text/textFamily'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * Takes the colours out and leaves the other primitives in scales, which the first sample goes
 * through.
 */
const { color, ...scales } = designTokens.primitives
/**
 * The bar has a height but no width, which each row adds for its own token. The tall box is a row
 * with a fixed height, so that upright dividers have a length to fill.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', backgroundColor: color.carbonGray100 },
  space: { height: 12, backgroundColor: color.oxygenBlue300 },
  tall: { height: 60, flexDirection: 'row' },
})

const Frame = ({ children }: { children: ReactNode }) => <View style={styles.frame}>{children}</View>

const Toggled = () => {
  // Starts open, so the first press closes it.
  const [isExpanded, setExpanded] = useState(true)
  return (
    <Frame>
      <Collapsible isExpanded={isExpanded}>
        <BodySpaced message={messages.pushNotificationSettingsWarning} />
      </Collapsible>
      <Button size="small" labelMessage={messages.continue} onPress={() => setExpanded(!isExpanded)} />
    </Frame>
  )
}

export const layouts: Page = {
  title: 'Spacing and layout',
  samples: {
    // Only tokens whose name begins with "space" are kept, as scales holds other ones too. A token
    // of 16 draws a bar 16 wide, then a gap of 8, then its name and value. Number also accepts a
    // value that is a numeric text.
    Spaces: () => (
      <Frame>
        {Object.entries(scales)
          .filter(([name]) => name.startsWith('space'))
          .map(([name, width]) => (
            <Row key={name}>
              <View style={[styles.space, { width: Number(width) }]} />
              <Spacer width={8} />
              <BodySmall>{`${name}: ${width}`}</BodySmall>
            </Row>
          ))}
      </Frame>
    ),
    'Row, with a Spacer': () => (
      <Frame>
        <Row>
          <BodySmall>Left</BodySmall>
          <Spacer width={40} />
          <BodySmall>Right</BodySmall>
        </Row>
      </Frame>
    ),
    Column: () => (
      <Frame>
        <Column>
          <BodySmall>Above</BodySmall>
          <BodySmall>Below, and longer</BodySmall>
        </Column>
      </Frame>
    ),
    // React Native allows bare strings only inside a text, so Interpose stands within BodySmall
    // and not directly in the Frame.
    Interpose: () => (
      <Frame>
        <BodySmall>
          <Interpose with={<BodyEmphasized> · </BodyEmphasized>}>{['One', 'Two', 'Three']}</Interpose>
        </BodySmall>
      </Frame>
    ),
    // The first two dividers lie flat, one with the default thickness and one with 4. The other
    // two repeat that pair upright.
    Divider: () => (
      <Frame>
        <Divider />
        <Divider thickness={4} />
        <View style={styles.tall}>
          <Divider direction="column" />
          <Divider direction="column" thickness={4} />
        </View>
      </Frame>
    ),
    'Collapsible: each press opens or closes it': () => <Toggled />,
    // The same text is shown three times, so that only the props differ: none, a handler for
    // dismissing that does nothing, and no left margin.
    WarningDisplay: () => (
      <View style={{ width: '100%' }}>
        <WarningDisplay>
          <BodySpaced message={messages.pushNotificationSettingsWarning} />
        </WarningDisplay>
        <WarningDisplay onDismiss={() => {}}>
          <BodySpaced message={messages.pushNotificationSettingsWarning} />
        </WarningDisplay>
        <WarningDisplay noLeftMargin>
          <BodySpaced message={messages.pushNotificationSettingsWarning} />
        </WarningDisplay>
      </View>
    ),
  },
}
