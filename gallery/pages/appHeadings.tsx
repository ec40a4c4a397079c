/*
 * Shows the app's headings, labels, menu rows, help button, background pictures and icons, with
 * fixed texts and without state. The background picture is a data URI in the module, so it needs
 * no request over the network. The icon samples are made by mapping: one over names that are
 * handed to getBiomarkerIcon, the other over what appIcons exports, so a new icon there turns up
 * here by itself.
 */
import HelpButton from '@zelto/app/components/buttons/HelpButton'
import * as appIcons from '@zelto/app/components/pictures/appIcons'
import BackgroundImage from '@zelto/app/components/pictures/BackgroundImage'
import { getBiomarkerIcon } from '@zelto/app/components/pictures/getBiomarkerIcon'
import FormLabel from '@zelto/app/components/text/FormLabel'
import ModalHeader from '@zelto/app/components/text/ModalHeader'
import SectionHeader from '@zelto/app/components/text/SectionHeader'
import MenuTableRow from '@zelto/app/screens/menu/MenuTableRow'
import { CircleBackground } from '@zelto/app/screens/today/CircleBackground'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * The card style puts its text at the bottom edge, over the picture. The page style clips what
 * reaches beyond its box, which stands in for a whole screen.
 */
const styles = StyleSheet.create({
  wide: { width: '100%', gap: 16 },
  icon: { width: 104, gap: 4, alignItems: 'center' },
  card: { width: '100%', height: 120, justifyContent: 'flex-end', padding: 16 },
  page: {
    width: '100%',
    height: 160,
    padding: 20,
    overflow: 'hidden',
    backgroundColor: Theme.backgroundColor,
  },
})

/**
 * The SVG has to be encoded: a bare # in a colour such as #0d4681 would start the fragment of the
 * URI and cut the picture off there.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path fill="#0d4681" d="M0 0h8v8H0z"/><circle cx="6" cy="2" r="1" fill="#ffd24d"/></svg>',
)}`

/**
 * One element serves two rows, which works because React elements are never changed after they are
 * made.
 */
const chevron = <FontIcon name="chevron-right" color={Colors.calciumBlue300} size={20} />
/**
 * The capital letter matters: JSX takes a lower-case name for a built-in element, not for a
 * component held in a variable.
 */
const GlucoseIcon = getBiomarkerIcon('glucose')

/**
 * The last sample runs over the whole namespace of appIcons, so an export there that isn't a
 * component would break it.
 */
export const appHeadings: Page = {
  title: 'App: headings, rows, pictures',
  largestFont: 1.4,
  samples: {
    SectionHeader: () => (
      <View style={styles.wide}>
        <SectionHeader labelMessage={messages.weeklySummary} />
        <SectionHeader
          size="Small"
          icon={<GlucoseIcon width={26} height={26} />}
          accessory={<HelpButton onPress={() => {}} />}
          labelMessage={messages.hrLoveTitle}
        />
        <SectionHeader needsWrapper showSeparator={false} labelMessage={messages.pairMeterCalloutTitle} />
      </View>
    ),
    // The title comes either as a message to be translated or, through headerText, as a ready
    // string such as a person's name.
    ModalHeader: () => (
      <View style={styles.wide}>
        <ModalHeader
          headerMessage={messages.glucose}
          subheaderMessage={messages.pairMeterCalloutDescription}
        />
        <ModalHeader icon={<GlucoseIcon width={40} height={40} />} headerText="Ana María" />
      </View>
    ),
    // The text comes as a message or as children; the second label also gives up its bottom
    // margin.
    FormLabel: () => (
      <View style={styles.wide}>
        <FormLabel message={messages.glucose} />
        <FormLabel marginBottom={false}>Ana María</FormLabel>
      </View>
    ),
    'HelpButton, and without an action': () => (
      <>
        <HelpButton onPress={() => {}} />
        <HelpButton />
      </>
    ),
    'MenuTableRow: alone, with an accessory, with a label': () => (
      <View style={styles.wide}>
        <MenuTableRow>
          <AppText message={messages.settings} />
        </MenuTableRow>
        <MenuTableRow padded accessory={chevron}>
          <AppText message={messages.pairMeterCalloutDescription} />
        </MenuTableRow>
        <MenuTableRow label="Ana María" accessory={chevron}>
          <AppText type="explanatory" message={messages.settings} />
        </MenuTableRow>
      </View>
    ),
    // The order counts: siblings that come later are painted on top, so the text lies over the
    // picture.
    BackgroundImage: () => (
      <View style={styles.card}>
        <BackgroundImage source={{ uri: PICTURE }} />
        <AppText color="white" message={messages.foodGuide} />
      </View>
    ),
    CircleBackground: () => (
      <View style={styles.page}>
        <CircleBackground />
        <AppText type="h1" message={messages.today} />
      </View>
    ),
    'getBiomarkerIcon, for a name that is unknown too': () =>
      ['glucose', 'ketone', 'weight', 'blood pressure', 'symptom', 'steps'].map(name => {
        // The result is drawn without a check, so getBiomarkerIcon has to return a component even
        // for a name it doesn't know; React would throw on undefined.
        const Icon = getBiomarkerIcon(name)
        return (
          <View key={name} style={styles.icon}>
            <Icon width={26} height={26} />
            <AppText size={2}>{name}</AppText>
          </View>
        )
      }),
    'Icons with a size of their own': () =>
      Object.entries(appIcons).map(([name, Icon]) => (
        <View key={name} style={styles.icon}>
          <Icon color={Colors.oxygenBlue700} />
          <AppText size={2}>{name}</AppText>
        </View>
      )),
  },
}
